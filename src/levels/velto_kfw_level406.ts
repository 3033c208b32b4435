import { call, moveBy, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { screen } from '../engine/screen.ts';
import { CoverLevel } from './forms/carry.ts';

/** What it touches spins away, the first to the left and all others to the right. */
export class velto_kfw_level406 extends CoverLevel {
  private flying = 0;

  protected override covered(i: number): boolean {
    const side = i ? screen.width / 2 : -screen.width / 2;
    this.clickMusic();
    this.flying++;
    this.mountainNode[i].run(
      sequence(
        spawn(rotateBy(0.3, 1080), moveBy(0.3, side, 500)),
        call((child) => {
          child.active = false;
          this.flying--;
          if (!this.flying && this.mountainPos.every(({ isIn }) => isIn)) this.autoSolve();
        }),
      ),
    );
    return false;
  }

  protected override right(): void {
    this.playRightAction(this.sunNode, { x: 25, y: -150 });
  }
}
