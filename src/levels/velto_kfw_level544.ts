import { call, fadeIn, jumpBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Answer } from './forms/auto.ts';
import { FindLevel } from './forms/find.ts';

export class velto_kfw_level544 extends FindLevel {
  man = node();
  isRuning = false;
  isJump = false;

  /** He hops to and fro; no run-up is long enough. */
  goBtn(event: Answer): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.playBtnSound();
    this.isJump = !this.isJump;
    const hop = this.isJump
      ? jumpBy(0.3, 120, 0, 50)
      : sequence(scaleTo(0.1, -1, 1), jumpBy(0.3, -120, 0, 50), scaleTo(0.1, 1, 1));
    this.man.run(
      sequence(
        hop,
        call(() => {
          this.isRuning = false;
          this.onBtn(event, 1);
        }),
      ),
    );
  }

  protected override right(): void {
    this.clickMusic();
    const leap = sequence(
      spawn(scaleTo(0.1, 1, 0.9), jumpBy(0.5, 400, 0, 100)),
      scaleTo(0.1, 1, 1),
      call(() => this.tickBy(this.redCircle, 50, -100)),
    );
    this.redCircle.run(
      sequence(
        fadeIn(0.3),
        call(() => this.man.run(leap)),
      ),
    );
  }
}
