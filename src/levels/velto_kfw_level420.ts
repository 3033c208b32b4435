import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level420 extends AutoLevel {
  /** Seconds without a touch. */
  timer1 = 0;
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  protected override tick(dt: number): void {
    if (this.isEnd) return;
    this.timer1 += dt;
    if (this.timer1 >= 8) this.onBtn({}, 2);
  }

  protected override wrong(target?: Node): void {
    this.timer1 = 0;
    this.playWrongAction(this.node, target?.position);
  }
}
