import { delay, fadeIn, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level22 extends ClassicCounter {
  /** Each counts one hole. */
  numNode = nodes('num');
  answer = 7;
  protected override pause = 0.3;

  protected override reveal(done: () => void): void {
    this.numNode.forEach((number, i) => {
      number.active = true;
      number.run(sequence(delay(i * 0.5), fadeIn(0.5)));
    });
    this.after(this.numNode.length * 0.5, done);
  }
}
