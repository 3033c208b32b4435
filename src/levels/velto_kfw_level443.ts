import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level443 extends DropLevel {
  protected override readonly rightId = 9;
  protected override readonly ceiling = 350;
  protected override readonly needsFlag = false;
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 2;
  protected override readonly tickAt = { x: 163, y: -73 };
  protected override readonly crossAt = { x: 0, y: 0 };

  /** The poisonous one may go into the bin, but not into the cat. */
  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (i === 0 && hits.includes(this.last - 1)) item.active = false;
    if (hits.includes(this.last) && (i === 0 || i === 3)) this.onBtn({ target: item }, i === 3 ? 9 : 1);
  }

  override init(): void {
    this.bagArray.forEach((item, i) => {
      item.active = true;
      this.jumpHome(i);
    });
  }
}
