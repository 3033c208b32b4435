import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { ClassicKeypad } from './forms/numbers.ts';

/** Where the lines break, two ones make an eleven. */
export class velto_kfw_level25 extends ClassicKeypad {
  equationLabel = part(Label, 'equation');
  answer = 32;

  protected override reveal(done: () => void): void {
    this.equationLabel.look = { text: '1+1+1+11+1+1+11+2+1+2=？', size: 54 };
    done();
  }
}
