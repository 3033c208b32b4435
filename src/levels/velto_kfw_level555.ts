import { call, fadeTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level555 extends CounterLevel {
  titleLabel = part(Label, 'title');
  redCircle = node();
  protected readonly answer = 6;

  protected override closing(done: () => void): void {
    this.titleLabel.string = '求解 sinx/n = six';
    this.redCircle.run(sequence(fadeTo(0.2, 255), call(done)));
  }
}
