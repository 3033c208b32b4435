import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level513 extends DropLevel {
  clothesSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'own/box-open', size: [300, 300], at: [0, -30] },
      { look: 'cat-with-tears-of-joy', size: [190, 190], at: [0, 85] },
    ],
  };
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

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
