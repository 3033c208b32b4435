import { node } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level376 extends AutoLevel {
  answerNode = node('answer');
  redCircle = node();
  protected override readonly needsFlag = false;

  protected override autoSolve(): void {
    this.onBtn({ target: this.answerNode }, 2);
  }
  protected override right(): void {
    this.redCircle.active = true;
    this.tickBy(this.answerNode, 130, -150);
  }
}
