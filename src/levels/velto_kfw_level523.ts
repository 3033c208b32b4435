import { nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { AutoLevel } from './forms/auto.ts';
import { onStroke } from './forms/gestures.ts';

/** Index, middle and ring finger down: the hand says six. */
export class velto_kfw_level523 extends AutoLevel {
  bagArray = nodes('finger');
  /** 1 while a finger is up. */
  holdArr = [1, 1, 1, 1, 1];
  protected override readonly tickAt = { x: 25, y: -250 };

  override onLoad(): void {
    super.onLoad();
    this.bagArray.forEach((finger, i) => {
      onStroke(finger, (way) => this.bend(i, way));
    });
  }

  private bend(i: number, { x, y }: Point): void {
    if (this.isEnd) return;
    if (Math.hypot(x, y) <= 1) this.clickMusic();
    if (Math.abs(y) <= 10) return;
    this.holdArr[i] = y > 0 ? 1 : 0;
    this.bagArray[i].opacity = 255 * this.holdArr[i];
    const up = this.holdArr.join('');
    if (up === '00011') this.autoSolve();
    if (up === '00000') this.onBtn({}, 2);
  }

  override init(): void {
    this.holdArr = [1, 1, 1, 1, 1];
    for (const finger of this.bagArray) finger.opacity = 255;
  }
}
