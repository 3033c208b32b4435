import { call, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import type { Answer } from './forms/auto.ts';
import { DropLevel, type Release } from './forms/drop.ts';

const PHONE = 3;

/** All rubbish goes into the bin, also the word for it. The phone stays. */
export class velto_kfw_level442 extends DropLevel {
  private binned = new Set<number>();
  protected override readonly needsFlag = false;
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 1;
  protected override readonly crossAt = { x: -27, y: -51 };

  /** What still lies about, and the phone if it doesn't. */
  get finshNum(): number {
    return this.last - 1 - this.binned.size + (this.binned.has(PHONE) ? 2 : 0);
  }

  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (!hits.length || this.binned.has(i)) return;
    const { x, y } = this.bagArray[this.last];
    this.binned.add(i);
    item.run(
      sequence(
        spawn(scaleTo(0.3, 0), rotateBy(0.3, 360), moveTo(0.3, x - 35, y + 80)),
        call(() => {
          item.active = false;
        }),
      ),
    );
  }

  /** OK. */
  override onBtn(event: Answer): void {
    super.onBtn(event, this.finshNum ? 1 : this.rightId);
  }

  protected override autoSolve(): void {
    this.binned = new Set([...this.bagArray.keys()].filter((i) => i !== PHONE && i !== this.last));
    this.onBtn({});
  }

  override init(): void {
    this.binned.clear();
    this.bagArray.forEach((item, i) => {
      item.stopAllActions();
      item.active = true;
      item.scale = 1;
      item.rotation = 0;
      this.jumpHome(i);
    });
  }
}
