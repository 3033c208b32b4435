import { fadeIn, moveByY, spawn } from '../engine/actions.ts';
import { DropLevel } from './forms/drop.ts';
import { showBy } from './forms/posture.ts';

/** Whatever he has in his pocket falls out. */
export class velto_kfw_level744 extends DropLevel {
  override onLoad(): void {
    super.onLoad();
    showBy(this, 'HANDSTAND', 0.3, () => this.diceRun());
  }

  diceRun(): void {
    const [ring] = this.bagArray;
    ring.active = true;
    ring.opacity = 0;
    ring.y -= 100;
    ring.run(spawn(moveByY(0.3, 100), fadeIn(0.1)));
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
