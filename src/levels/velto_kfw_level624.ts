import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { KeypadLevel } from './forms/numbers.ts';

export class velto_kfw_level624 extends KeypadLevel {
  text = part(Label, 'sum');
  protected readonly answer = 27;
  protected override readonly empty = '';
  protected override readonly rightAt = { x: 25, y: -100 };

  protected override closing(done: () => void): void {
    this.text.string = '4+5x5-2=27';
    done();
  }
}
