import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { velto_kfw_level489 } from './velto_kfw_level489.ts';

export class velto_kfw_level509 extends velto_kfw_level489 {
  manSprite = part(Sprite, 'man');
  manSpriteFrame: Look = 'man-technologist';

  protected override opens(tap: boolean): boolean {
    return tap;
  }

  /** The boss needs no word. */
  protected override openDoor(): void {
    this.clickMusic();
    this.women.active = true;
    this.manSprite.look = this.manSpriteFrame;
    this.manSprite.node.y += 26;
    this.doorSprite.look = this.doorSpriteFrame;
    this.autoSolve();
  }
}
