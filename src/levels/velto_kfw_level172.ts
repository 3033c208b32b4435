import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { OptionLevel } from './forms/classic.ts';
import { onRub } from './forms/rub.ts';

/** Brush and bucket don't help: the dirt is on the screen. */
export class velto_kfw_level172 extends OptionLevel {
  dirty1Node = node('dirty1');
  dirty2Node = node('dirty2');
  rightId = 0;
  protected override readonly quiet = true;

  override onLoad(): void {
    this.touchControl(this.dirty1Node, 20);
    this.touchControl(this.dirty2Node, 10);
    this.poll(0.1, () => {
      if (this.only1 && !this.dirty1Node.active && !this.dirty2Node.active) this.solve();
    });
  }

  /** Only what is rubbed far from where the finger landed wipes. */
  private touchControl(spot: Node, step: number): void {
    const wipe = () => {
      if (spot.opacity > step) spot.opacity -= step;
      else spot.active = false;
    };
    onRub(spot, wipe, () => true, 200);
  }
}
