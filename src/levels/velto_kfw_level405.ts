import { node } from '../engine/bindings.ts';
import { WearLevel } from './forms/rub.ts';

export class velto_kfw_level405 extends WearLevel {
  override pointNode = node('cloud');
  protected readonly wear = 3;

  protected override right(): void {
    this.playRightAction(this.node, { x: 40, y: -210 });
  }
}
