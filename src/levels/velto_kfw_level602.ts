import { moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { velto_kfw_level601 } from './velto_kfw_level601.ts';

export class velto_kfw_level602 extends velto_kfw_level601 {
  bulbSprite = part(Sprite, 'lamp');
  bulbSpriteFrame!: Look;

  /** One stroke above the fire puts it out. */
  protected override settle(piece: Node): void {
    const { x, y } = this.bagArray[1];
    piece.run(sequence(moveTo(0.1, x - 5, y - 45), scaleTo(0.1, 1.9)));
    this.bulbSprite.look = this.bulbSpriteFrame;
  }

  protected override right(): void {
    this.tickBy(this.bagArray[1], 150, -270);
  }
}
