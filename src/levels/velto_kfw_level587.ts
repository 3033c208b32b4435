import { fadeOut } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Dropped on one another, sun and mountain make an evening. */
export class velto_kfw_level587 extends DropLevel {
  sunSprite = part(Sprite, 'sun');
  sunSpriteFrame = ['#ff8a3d', '#f4511e', '#b23a48'].map((fill): Look => ({ draw: 'picture', name: 'sun', fill }));
  protected override readonly ceiling = 350;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 3, 1 / 4] as const;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override get blocked(): boolean {
    return this.isEnd || this.isFinsh;
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (hits.length) this.set();
    else if (tap) this.onBtn({ target: item }, i);
  }

  /** The sun goes red, then out. */
  private set(): void {
    const { node: sun } = this.sunSprite;
    this.isFinsh = true;
    this.sunSpriteFrame.forEach((frame, k) => {
      this.after(0.3 * k, () => {
        this.sunSprite.look = frame;
        this.clickMusic();
      });
    });
    this.after(0.3 * this.sunSpriteFrame.length, () => {
      sun.run(fadeOut(0.3));
      this.onBtn({ target: sun }, 0);
    });
  }

  protected override right(): void {
    this.tickBy(this.bagArray[0], 50, -140);
  }
}
