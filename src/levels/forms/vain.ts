// Things to tap and to drag, all in vain: the answer is something else.

import { common } from '../../script/velto_kfw_Common.ts';
import { DropLevel } from './drop.ts';
import { type PostureHold, watchPosture } from './posture.ts';

/** Things to tap and to drag onto the last one, all in vain: the answer is something else. */
export abstract class VainLevel extends DropLevel {
  protected override readonly rightId: number = 9;
  protected override readonly needsFlag: boolean = false;
  protected override readonly ceiling = 350;
  protected override readonly crossRides = true;

  protected override isTarget(i: number): boolean {
    return i === this.last;
  }
  protected override solves(): boolean {
    return false;
  }
}

/** The answer is the way the phone is held. */
export abstract class VainHeldLevel extends VainLevel {
  protected abstract readonly gesture: 'SHAKE' | 'HANDSTAND';
  private posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, this.gesture, 0.3, () => this.onBtn({}, 9));
  }

  protected override autoSolve(): void {
    this.posture.isStart = true;
  }
  protected override right(): void {
    common.addVibrate();
    this.posture.stop();
    this.eggOpenAniamtion();
  }
  protected abstract eggOpenAniamtion(): void;
}
