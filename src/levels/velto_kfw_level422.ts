import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift, swellWith, touched } from './forms/gestures.ts';

export class velto_kfw_level422 extends AutoLevel {
  eye = node('leftEye');
  /** How long the eye has been covered. */
  timer1 = 0;
  private covered = () => false;
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const { eye } = this;
    const face = eye.parent as Node;
    this.covered = touched(eye);
    swellWith(eye, [face], () => !this.isEnd);
    onLift(eye, () => this.onBtn({ target: face }, 1));
  }

  protected override tick(dt: number): void {
    if (this.isEnd || !this.covered()) return;
    this.timer1 += dt;
    if (this.timer1 >= 2) this.onBtn({}, 2);
  }

  protected override wrong(target?: Node): void {
    this.timer1 = 0;
    this.playWrongAction(this.node, target?.position);
  }
}
