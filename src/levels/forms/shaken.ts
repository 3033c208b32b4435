import { common } from '../../script/velto_kfw_Common.ts';
import { type PostureHold, watchPosture } from './posture.ts';
import { PointLevel } from './touch.ts';

/** A shake shows the answer, whatever was touched before. */
export abstract class ShakenLevel extends PointLevel {
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, 'SHAKE', 0.2, () => this.shaken());
    common.createResult({ parentNode: this.node, pos: { x: 300, y: 0 }, fn: () => this.autoSolve() });
  }

  protected autoSolve(): void {
    this.posture.isStart = true;
  }

  private shaken(): void {
    if (!this.only1) return;
    common.addVibrate();
    this.only1 = false;
    this.show();
    this.after(1, () => this.playRightAction());
  }
  protected abstract show(): void;

  override playRightAction(): void {
    this.posture.stop();
    super.playRightAction();
  }
}
