import { node } from '../engine/bindings.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level346 extends ChoiceLevel {
  answerNode = node('match');
  redCircle = node();

  protected override autoSolve(): void {
    this.onBtn({ target: this.answerNode }, 2);
  }
  protected override right(): void {
    this.redCircle.active = true;
    this.tickBy(this.answerNode, 25, -60);
  }
}
