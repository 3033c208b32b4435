import { fadeOut, scaleTo } from '../../engine/actions.ts';
import type { Look } from '../../engine/look/textures.ts';
import { Sprite } from '../../engine/sprite.ts';
import { pType } from './define/GameDefine.ts';
import { Obstacle } from './Obstacle.ts';

/** Lets everything by until the one thing comes that makes it swell: then it shuts the pipe for good. */
export class Swelling extends Obstacle {
  override isOpen = false;
  by = pType.冰;
  /** What comes to it before that and does away with it. */
  spoiltBy = pType.无;
  swollen: Look = '';
  private isSpoilt = false;

  override meet(kind: pType): void {
    const { node, by, spoiltBy } = this;
    if (this.isOpen || this.isSpoilt) return;
    if (kind === spoiltBy) {
      this.isSpoilt = true;
      node.run(fadeOut(0.4));
    }
    if (kind !== by) return;
    this.isOpen = true;
    const sprite = node.get(Sprite);
    if (sprite) sprite.look = this.swollen;
    node.run(scaleTo(0.4, 1.5));
  }

  override stops(kind: pType): boolean {
    return this.isOpen || (kind === this.by && !this.isSpoilt);
  }
}
