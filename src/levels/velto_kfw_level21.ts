import { blink, ease, moveTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { expoOut } from '../engine/curves.ts';
import { stopDrags } from './forms/drag.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** Behind some candles stand others. */
export class velto_kfw_level21 extends ClassicCounter {
  candleNode = nodes('candle');
  numNode = nodes('num');
  answer = 10;

  protected override solve(): void {
    stopDrags(this.node);
    super.solve();
  }

  /** Lines them up below their numbers, wherever they were left. */
  protected override reveal(done: () => void): void {
    this.numNode.forEach((number, i) => {
      this.after(i * 0.2, () => {
        number.active = true;
        number.run(blink(0.2, 3));
        this.candleNode[i].run(ease(moveTo(0.2, number.x, number.y - 130), expoOut));
      });
    });
    this.after(this.numNode.length * 0.2, done);
  }
}
