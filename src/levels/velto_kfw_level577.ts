import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { carry, within } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level577 extends CounterLevel {
  questionNode = node();
  handNode = node();
  /** The card was moved by hand. */
  isTouch = false;
  protected readonly answer = 8;

  override onLoad(): void {
    super.onLoad();
    carry(this, this.questionNode, {
      step: within(),
      lifted: (tap) => {
        this.isTouch ||= !tap;
      },
    });
  }

  protected override closing(done: () => void): void {
    if (this.isTouch) {
      done();
      return;
    }
    this.questionNode.run(sequence(moveBy(0.3, -180, 0), call(done)));
    this.handNode.run(moveBy(0.3, 180, 0));
  }
}
