import { node } from '../engine/bindings.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level307 extends ChoiceLevel {
  answerNode = node('answer');
  redCircle = node();

  protected override autoSolve(): void {
    this.onBtn({ target: this.answerNode }, 2);
  }
  protected override right(): void {
    this.redCircle.active = true;
    this.redCircle.opacity = 255;
    this.playRightAction(this.answerNode, { x: 25, y: -100 });
  }
}
