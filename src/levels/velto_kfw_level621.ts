import { moveTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { swellWith } from './forms/gestures.ts';
import { CounterLevel } from './forms/numbers.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';

/** Upside down, both boxes lose their balls. */
export class velto_kfw_level621 extends CounterLevel {
  boxes = nodes('box');
  /** The balls are out. */
  isRuning = false;
  protected readonly answer = 10;
  private posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, 'HANDSTAND', 0.3, () => this.diceRun());
    for (const box of this.boxes) swellWith(box, [box]);
  }

  diceRun(): void {
    if (this.isRuning) return;
    this.isRuning = true;
    this.posture.stop();
    common.addVibrate();
    for (const box of this.boxes) {
      PLACES.forEach(([x, y], i) => {
        box.child(i)?.run(moveTo(0.2, x, y));
      });
    }
  }

  protected override closing(done: () => void): void {
    this.diceRun();
    done();
  }
}

/** Where the balls of a box end, seen from it. */
const PLACES = [
  [-109, 172],
  [-10, 172],
  [97, 172],
  [-58, 74],
  [54, 74],
] as const;
