import { fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { ClassicCounter } from './forms/numbers.ts';
import { showBy } from './forms/posture.ts';

/** More apples hide among the leaves: shaken, they fall. */
export class velto_kfw_level55 extends ClassicCounter {
  appleNode = nodes('apple');
  posNode = nodes('pos');
  answer = 6;

  override onLoad(): void {
    showBy(this, 'SHAKE', 0.2, () => this.appleAction());
  }

  appleAction(): void {
    this.appleNode.forEach((apple, i) => {
      const { x, y } = this.posNode[i];
      apple.active = true;
      apple.run(sequence(fadeIn(0.3), moveTo(0.5, x, y)));
    });
  }
}
