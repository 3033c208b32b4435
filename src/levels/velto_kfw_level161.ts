import { fadeIn, type Play } from '../engine/actions.ts';
import { onLift } from './forms/gestures.ts';
import { CarLevel } from './sets/car.ts';

/** What a short-sighted driver cannot see is not there: a held stone fades. */
export class velto_kfw_level161 extends CarLevel {
  /** A finger holds the stone. */
  isMoving1 = false;
  private fade: Play | null = null;

  override onLoad(): void {
    super.onLoad();
    const stone = this.stoneNode;
    const hold = () => {
      this.isMoving1 = true;
      this.fade?.stop();
      stone.opacity = 1;
    };
    stone.on('touch-start', hold);
    stone.on('touch-move', hold);
    onLift(stone, () => {
      this.isMoving1 = false;
      this.fade = stone.run(fadeIn(0.2));
    });
  }

  protected arrived(): boolean {
    return this.atStop;
  }
  protected crashed(): boolean {
    return !this.isMoving1 && this.carNode.x > this.stoneNode.x - 200;
  }
}
