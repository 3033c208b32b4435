import { call, delay, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { within } from './forms/carry.ts';
import { velto_kfw_level401 } from './velto_kfw_level401.ts';

/** One stroke through the equals sign, and it is true. */
export class velto_kfw_level515 extends velto_kfw_level401 {
  protected override readonly tickAt = { x: 70, y: -200 };
  protected override readonly step = within(-450);

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        spawn(moveTo(0.3, x, y), rotateTo(0.2, 30)),
        delay(0.2),
        call(() => {
          this.playRightAction();
          common.addVibrate();
        }),
      ),
    );
  }
}
