import { fadeIn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { ClassicKeypad } from './forms/numbers.ts';

/** The solution takes the keypad's place, line by line. */
export class velto_kfw_level24 extends ClassicKeypad {
  btnNode = node();
  equationNode = nodes('equation');
  answer = 6;
  protected override pause = 0;

  protected override reveal(done: () => void): void {
    this.btnNode.active = false;
    this.equationNode.forEach((line, i) => {
      line.active = true;
      line.run(fadeIn(1.5 + i));
    });
    this.after(3.5, done);
  }
}
