import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { TouchLevel } from './forms/touch.ts';

/** A paw pressed into a cushion: bear claw bread. */
export class velto_kfw_level271 extends TouchLevel {
  dish = node();
  cushion = node();
  footprint = node();
  clock = node();
  bucket = node();
  protected override readonly crossRides = false;
  private readonly targetDis = 80;

  override onLoad(): void {
    for (const item of [this.dish, this.cushion, this.footprint, this.clock, this.bucket]) {
      const dropped = (path: number) => {
        if (path < 5) this.onBtn(item);
        if (distance(this.cushion, this.footprint) < this.targetDis) this.bake();
      };
      this.follow(item, { dropped, raise: false, centred: true });
    }
  }

  private bake(): void {
    const { x, y } = this.footprint;
    this.only1 = false;
    this.cushion.run(moveTo(0.5, x, y));
    this.after(1, () => {
      this.rightNode.position = { x: x + 45, y: y - 0.75 * this.cushion.height };
      this.playRightAction();
    });
  }
}
