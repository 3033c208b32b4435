import { call, fadeIn, moveByY, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';
import { showBy } from './forms/posture.ts';

export class velto_kfw_level527 extends AutoLevel {
  diceNode = node('dice');
  protected override readonly tickAt = { x: -172, y: -220 };

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'HANDSTAND', 0.3, () => this.diceRun());
  }

  /** Upside down, what lies under a cup falls out. */
  diceRun(): void {
    const { diceNode } = this;
    diceNode.opacity = 0;
    diceNode.active = true;
    diceNode.run(
      sequence(
        spawn(fadeIn(0.1), moveByY(0.3, 200)),
        call(() => super.autoSolve()),
      ),
    );
  }

  protected override autoSolve(): void {
    this.diceRun();
  }
}
