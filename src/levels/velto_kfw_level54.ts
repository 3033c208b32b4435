import { node } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';
import { showBy } from './forms/posture.ts';

/** Shaken, the fizzy one foams. */
export class velto_kfw_level54 extends OptionLevel {
  bottleNode = [node('bottle5'), node('bottle6')];
  rightId = 5;

  override onLoad(): void {
    showBy(this, 'SHAKE', 0.2, () => {
      const [still, foaming] = this.bottleNode;
      still.active = false;
      foaming.active = true;
    });
  }
}
