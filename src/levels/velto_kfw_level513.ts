import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level513 extends DropLevel {
  clothesSpriteFrame: Look = 'cat-with-tears-of-joy';
  protected override readonly rightId = 2;
  protected override readonly targets = 1;

  protected override solves(): boolean {
    return false;
  }

  protected override released(release: Release): void {
    const { i, tap, start, end } = release;
    if (i !== this.last || tap || end.x - start.x <= 30) {
      super.released(release);
      return;
    }
    const lid = this.bagArray[i].child(0)?.get(Sprite) as Sprite;
    this.isFinsh = true;
    lid.look = this.clothesSpriteFrame;
    this.onBtn({}, 2);
    this.clickMusic();
  }
}
