import { node } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';
import { touched } from './forms/gestures.ts';

export class velto_kfw_level391 extends AutoLevel {
  homeBtnNode = node();
  blackNode = node();
  timer1 = 0;
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;
  private held: () => boolean = () => false;

  override onLoad(): void {
    super.onLoad();
    this.held = touched(this.homeBtnNode);
  }

  protected override tick(dt: number): void {
    if (this.isEnd) return;
    this.timer1 = this.held() ? this.timer1 + dt : 0;
    if (this.timer1 > 1) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.playBtnSound();
    this.blackNode.active = false;
    this.onBtn({}, 9);
  }
}
