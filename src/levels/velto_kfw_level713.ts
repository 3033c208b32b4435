import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level713 extends ChoiceLevel {
  protected override readonly crossRides = false;

  protected override right(): void {
    this.playBtnSound();
    this.playRightAction(this.node, { x: -76, y: -462 });
  }
}
