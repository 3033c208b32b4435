import { liquid } from './liquid.ts';

/** Liquid in a single box. `part` is the height of its surface, from 0 to 1. */
export class pool extends liquid {
  part = 1;
  /** y of the liquid's lower edge. Default: the bottom of the box. */
  foot?: number;
  private target = 1;
  private speed = 0;

  override onLoad(): void {
    this.full = [];
    super.onLoad();
    this.target = this.part;
    this.show();
  }

  /** Moves the surface to `part` (0 to 1) of the box's height. */
  moveSurface(part: number, seconds: number, wait = 0): void {
    const begin = () => {
      this.target = part;
      this.speed = Math.abs(part - this.part) / seconds;
    };
    if (wait) this.after(wait, begin);
    else begin();
  }

  override update(dt = 0): void {
    const way = this.target - this.part;
    if (way) {
      this.part += Math.sign(way) * Math.min(Math.abs(way), this.speed * dt);
      this.clear();
      this.show();
    }
    super.update(dt);
  }

  private show(): void {
    const [, left, bottom, right, top] = this.paths[0][0];
    if (this.part > 0) {
      this.fill(['bottom', left, this.foot ?? bottom, right, bottom + (top - bottom) * this.part], 1);
    }
  }
}
