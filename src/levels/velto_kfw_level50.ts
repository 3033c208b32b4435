import { node, nodes } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

/** A bat sleeps with its head down; day or night doesn't matter. */
export class velto_kfw_level50 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = 1;
  eyeNode = nodes('eye');
  sunNode = node();
  moonNode = node();

  protected override tick(): void {
    if (this.only1) this.setEye(this.posture.isStart ? 1 : 0);
  }

  setEye(closed: 0 | 1): void {
    for (const eye of this.eyeNode) eye.active = !closed;
  }

  onSunBtn(): void {
    this.setDay(false);
  }
  onMoonBtn(): void {
    this.setDay(true);
  }
  private setDay(day: boolean): void {
    this.playBtnSound();
    this.sunNode.active = day;
    this.moonNode.active = !day;
  }
}
