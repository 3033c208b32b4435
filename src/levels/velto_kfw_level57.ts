import { node } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';
import { showBy } from './forms/posture.ts';

export class velto_kfw_level57 extends OptionLevel {
  sheepNode = [node('sheep7'), node('sheep8')];
  rightId = 7;

  override onLoad(): void {
    showBy(this, 'SHAKE', 0.2, () => {
      const [sheep, wolf] = this.sheepNode;
      sheep.active = false;
      wolf.active = true;
    });
  }
}
