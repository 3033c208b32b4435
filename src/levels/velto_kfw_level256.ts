import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { TouchLevel } from './forms/touch.ts';

/** The digits change places in the question itself. */
export class velto_kfw_level256 extends TouchLevel {
  two = node();
  three = node();
  protected override readonly pause = 2;

  override onLoad(): void {
    const [two, three] = [this.two.position, this.three.position];
    const dropped = () => {
      const swap = worldBox(this.two).touches(worldBox(this.three.children[0]));
      const [a, b, seconds] = swap ? [three, two, 0.3] : [two, three, 0.1];
      this.two.run(moveTo(seconds, a.x, a.y));
      this.three.run(moveTo(seconds, b.x, b.y));
      if (!swap) return;
      this.only1 = false;
      this.after(0.5, () => this.playRightAction());
    };
    for (const digit of [this.two, this.three]) this.follow(digit, { dropped });
  }
}
