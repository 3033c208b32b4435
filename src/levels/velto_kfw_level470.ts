import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level470 extends CounterLevel {
  redNode = node('redCircle');
  protected readonly answer = 11;

  protected override closing(done: () => void): void {
    this.redNode.active = true;
    done();
  }
}
