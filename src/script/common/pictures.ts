import { drawing } from '../../engine/drawing.ts';
import { preload } from '../../engine/look/textures.ts';
import type { Sprite } from '../../engine/sprite.ts';

/** Shows a picture from elsewhere once it has come; until then, and when it never comes, the sprite stays as it is. */
export async function createImage(sprite: Sprite, address: string): Promise<void> {
  try {
    if (drawing.on) await preload([address]);
    if (sprite.node.isValid) sprite.look = address;
  } catch (error) {
    console.warn('[createImage]', error);
  }
}
