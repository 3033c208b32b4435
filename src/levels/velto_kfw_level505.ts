import { call, moveByX, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { carry, within } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level505 extends CounterLevel {
  questionNode = node('question');
  isTouch = false;
  protected readonly answer = 2;

  override onLoad(): void {
    super.onLoad();
    const { questionNode } = this;
    carry(this, questionNode, {
      step: within(),
      lifted: (tap) => {
        if (!tap) this.isTouch = true;
      },
    });
  }

  /** The cover steps aside by itself if nobody has moved it. */
  protected override closing(done: () => void): void {
    if (this.isTouch) done();
    else this.questionNode.run(sequence(moveByX(0.3, this.questionNode.width + 10), call(done)));
  }
}
