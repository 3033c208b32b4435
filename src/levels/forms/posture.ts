import { Component } from '../../engine/component.ts';
import { type Gesture, motion } from '../../engine/motion.ts';
import { common } from '../../script/velto_kfw_Common.ts';
import { ConfirmLevel, OptionLevel } from './classic.ts';

/** Tells when the phone was held in a posture, or shaken, without a break for longer than some seconds. */
export class PostureHold extends Component {
  gesture: Gesture = 'SHAKE';
  seconds = Number.POSITIVE_INFINITY;
  held: () => void = () => {};
  /** As last reported; a hold that was judged needs a new report. */
  isStart = false;
  private time = 0;
  private unwatch: () => void = () => {};

  override onEnable(): void {
    this.unwatch = motion.watch(this.gesture, (on) => {
      this.isStart = on;
    });
  }

  override onDisable(): void {
    this.unwatch();
  }

  override update(dt: number): void {
    this.time = this.isStart ? this.time + dt : 0;
    if (this.time <= this.seconds) return;
    this.time = 0;
    this.isStart = false;
    this.held();
  }

  stop(): void {
    this.enabled = false;
  }
}

/** Without `seconds` nothing is judged: the level reads `isStart` itself. */
export const watchPosture = (level: Component, gesture: Gesture, seconds?: number, held?: () => void): PostureHold =>
  level.node.addComponent(PostureHold, (hold) => {
    hold.gesture = gesture;
    if (seconds !== undefined) hold.seconds = seconds;
    if (held) hold.held = held;
  });

/** Shows something once when the phone is held or shaken so; the answer is still to be given. */
export function showBy(level: Component, gesture: Gesture, seconds: number, show: () => void): void {
  const hold = watchPosture(level, gesture, seconds, () => {
    hold.stop();
    common.addVibrate();
    show();
  });
}

/** Solved by holding the phone in a posture. All that can be tapped is a decoy, unless an option is right. */
export abstract class PostureLevel extends OptionLevel {
  rightId = 0;
  protected abstract readonly gesture: Gesture;
  protected readonly seconds: number = 0.3;
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, this.gesture, this.seconds, () => this.solve());
  }

  override playRightAction(): void {
    this.posture.stop();
    common.addVibrate();
    super.playRightAction();
  }
}

/** The same with one cross at a time. Without `seconds` an answer is right while the posture is held. */
export abstract class PostureConfirm extends ConfirmLevel {
  protected abstract readonly gesture: Gesture;
  protected readonly seconds?: number;
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, this.gesture, this.seconds, () => this.solve());
  }

  protected right(): boolean {
    return this.posture.isStart;
  }

  override playRightAction(): void {
    this.posture.stop();
    common.addVibrate();
    super.playRightAction();
  }
}
