import { call, moveByX, sequence } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level741 extends DropLevel {
  /** The foot is still in its shoe. */
  isStart = true;
  protected override readonly raise = false;
  protected override readonly movers = 3;
  protected override readonly targets = 2;

  protected override released(release: Release): void {
    const { item, i, tap, path, hits } = release;
    this.clickMusic();
    if (i === 2) {
      this.isStart = hits.includes(this.last);
      return;
    }
    if (i === this.last - 1) return;
    if (!tap && !hits.length) {
      this.slideHome(i);
      return;
    }
    this.isFinsh = i === 0 && hits.includes(this.last) && !this.isStart;
    this.onBtn({ target: item }, i);
    this.after(path > 1 ? 0.5 : 0, () => {
      if (!this.isFinsh) this.jumpHome(i);
    });
  }

  /** Tickled. */
  protected override right(): void {
    const [feather] = this.bagArray;
    const girl = this.bagArray[this.last - 1];
    feather.position = this.bagArray[this.last].position;
    feather.run(
      sequence(
        moveByX(0.1, 30),
        moveByX(0.2, -60),
        moveByX(0.2, 60),
        moveByX(0.2, -60),
        moveByX(0.1, 30),
        call(() => {
          const laugh = girl.child(0);
          if (laugh) laugh.active = true;
          this.tickBy(girl);
        }),
      ),
    );
  }
}
