import { node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level630 extends DropLevel {
  pic = node();
  eggSpriteFrame = 'own/egg-chocolate';
  protected override readonly reach = [1 / 4, 1 / 2] as const;
  protected override readonly targets = 1;

  protected override released({ item, i, tap, hits }: Release): void {
    if (i === 0 && hits.length) this.isFinsh = true;
    if (!tap && !this.isFinsh) return;
    this.onBtn({ target: item }, 0);
    this.clickMusic();
  }

  protected override right(): void {
    const chocolate = this.bagArray[this.last];
    this.relook(this.bagArray[0], this.eggSpriteFrame);
    this.relook(this.pic, 'face-savoring-food');
    chocolate.active = false;
    this.tickBy(chocolate, 25, -130);
  }
}
