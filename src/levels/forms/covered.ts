import { call, moveBy, sequence } from '../../engine/actions.ts';
import { maybe, node } from '../../engine/bindings.ts';
import { carry, within } from './carry.ts';
import { CounterLevel } from './numbers.ts';

/** Part of what is counted lies under a cover. Whoever never moved it sees it open by itself in the end. */
export abstract class CoveredCounter extends CounterLevel {
  questionNode = node();
  /** Leaves the other way. */
  handNode = maybe('hand');
  /** The cover was moved by hand. */
  isTouch = false;
  /** Where the cover goes by itself. */
  protected readonly aside: readonly [number, number] = [-180, 0];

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
    const [x, y] = this.aside;
    this.questionNode.run(sequence(moveBy(0.3, x, y), call(done)));
    this.handNode?.run(moveBy(0.3, -x, -y));
  }
}
