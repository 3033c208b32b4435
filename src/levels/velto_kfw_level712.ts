import { fadeTo, moveByY, spawn } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import { CounterLevel } from './forms/numbers.ts';
import { showBy } from './forms/posture.ts';

export class velto_kfw_level712 extends CounterLevel {
  appleArray = nodes('apple');
  protected readonly answer = 7;

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'SHAKE', 0.3, () => this.downFn());
  }

  /** Each from where it hung, in its own time. */
  downFn(): void {
    for (const apple of this.appleArray) {
      apple.y += 300;
      apple.run(spawn(fadeTo(0.2, 255), moveByY(0.3 + random(), -300)));
    }
  }
}
