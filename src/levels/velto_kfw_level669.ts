import type { Look } from '../engine/look/textures.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level669 extends DropLevel {
  mouthSpriteFrame: Look = SMILE;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  protected override released(release: Release): void {
    const { i, start, end, tap, hits } = release;
    if (i !== this.last || tap || hits.length || end.y - start.y < 40) {
      super.released(release);
      return;
    }
    const mouth = this.bagArray[this.last];
    this.clickMusic();
    this.relook(mouth.child(0), this.mouthSpriteFrame);
    this.isFinsh = true;
    this.onBtn({ target: mouth }, 0);
  }

  protected override right(): void {
    const { x, y } = this.bagArray[this.last];
    this.playRightAction(this.node, { x: x + 25, y: y - 150 });
  }
}

const SMILE: Look = { draw: 'path', view: [100, 50], fill: '#bb1d80', d: 'M6 6Q50 0 94 6Q88 46 50 46Q12 46 6 6Z' };
