import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Two that meet become one; blue and yellow make green. */
export class velto_kfw_level726 extends DropLevel {
  waterSpriteFrame: [Look, Look] = ['hot-beverage', 'teacup-without-handle'];
  private readonly fused = new Set<number>();
  private pics: Look[] = [];
  private isInit = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;

  override onLoad(): void {
    super.onLoad();
    this.pics = this.bagArray.map((item) => (item.get(Sprite) as Sprite).look as Look);
  }

  protected override movable(): boolean {
    return true;
  }
  protected override isTarget(): boolean {
    return true;
  }
  protected override get blocked(): boolean {
    return this.isEnd || this.isInit;
  }

  protected override released({ item, i, tap, hits: [other] }: Release): void {
    this.clickMusic();
    if (other !== undefined && !this.fused.has(i) && !this.fused.has(other)) {
      item.active = false;
      this.fused.add(other);
      this.isFinsh = i + other === 3 && i * other === 0;
      (this.bagArray[other].get(Sprite) as Sprite).look = this.waterSpriteFrame[this.isFinsh ? 1 : 0];
    }
    if (tap || this.isFinsh) this.onBtn({ target: item }, 0);
  }

  protected override right(): void {
    this.tickBy(this.bagArray.find(({ active }, i) => active && this.fused.has(i)) ?? this.bagArray[0]);
  }
  protected override wrong(target?: Node): void {
    if (this.isInit) return;
    this.isInit = true;
    super.wrong(target);
  }
  override init(): void {
    this.isInit = false;
    this.fused.clear();
    this.bagArray.forEach((item, i) => {
      item.active = true;
      (item.get(Sprite) as Sprite).look = this.pics[i];
      this.jumpHome(i);
    });
  }
}
