import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { carry, onScreen } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

/** What is counted lies under a cover that can be moved aside. */
export class velto_kfw_level706 extends CounterLevel {
  questionNode = node('question');
  protected readonly answer: number = 12;
  protected override readonly rightAt = { x: 50, y: -60 };
  /** The player has looked. */
  isTouch = false;

  override onLoad(): void {
    super.onLoad();
    carry(this, this.questionNode, { step: onScreen, lifted: (tap) => this.lifted(tap) });
  }

  protected lifted(tap: boolean): void {
    if (tap) return;
    this.isTouch = true;
    this.clickMusic();
  }

  protected override closing(done: () => void): void {
    if (this.isTouch) done();
    else this.questionNode.run(sequence(moveBy(0.3, 0, 200), call(done)));
  }
}
