import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { onStretch } from './forms/fingers.ts';
import { onLift } from './forms/gestures.ts';
import { HeldLevel } from './forms/posture.ts';

const [FLOOR, NECK, OUT] = [-241, 40, 300];

export class velto_kfw_level569 extends HeldLevel {
  diceNode = node();
  /** On its way to the neck, or stuck in it. */
  isRuning = false;
  protected readonly gesture = 'HANDSTAND';

  override onLoad(): void {
    super.onLoad();
    const { diceNode: toy } = this;
    toy.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
    });
    onLift(toy, () => {
      this.clickMusic();
      this.isMoving = false;
    });
    onStretch(
      toy,
      toy,
      [0.5, 1],
      () => this.isMoving,
      (scale) => {
        this.isFinsh = scale <= 0.6;
      },
    );
  }

  /** Too large, it waits in the neck for a pinch. */
  protected override held(): void {
    if (this.isFinsh) this.onBtn({}, this.rightId);
    else this.posture.isStart = true;
  }

  protected override tick(): void {
    const falls = this.posture.isStart;
    if (this.isEnd || falls === this.isRuning) return;
    this.isRuning = falls;
    this.diceNode.run(moveTo(0.3, -3, falls ? NECK : FLOOR));
  }

  protected override autoSolve(): void {
    this.posture.isStart = !this.posture.isStart;
  }

  protected reveal(): void {
    this.diceNode.run(
      sequence(
        moveTo(0.3, -3, OUT),
        call(() => this.playRightAction()),
      ),
    );
  }
}
