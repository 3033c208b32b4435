import { common } from '../script/velto_kfw_Common.ts';
import { velto_kfw_level351 } from './velto_kfw_level351.ts';

export class velto_kfw_level328 extends velto_kfw_level351 {
  override offState = 'own/bulb-off';
  override targetIndex = 4;
  override timeDurations = [0.1, 0.3, 0.3, 0.3, 0.3];

  override onLoad(): void {
    super.onLoad();
    common.createResult({ parentNode: this.node, pos: { x: 300, y: 0 }, fn: () => this.autoSolve() });
  }

  private autoSolve(): void {
    this.relook(this.bulbGroup[this.targetIndex], this.onState);
    this.playRightAction();
  }

  override playRightAction(): void {
    this.only1 = false;
    this.tickOff({ under: this.bulbGroup[this.targetIndex], at: { x: 25, y: -50 }, pause: 1.5 });
  }
}
