import { moveBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { carry, within } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';
import { KeypadLevel } from './forms/numbers.ts';

export class velto_kfw_level625 extends KeypadLevel {
  stone = node();
  /** The stone was moved by the player. */
  isRuning = false;
  protected readonly answer = 40;
  protected override readonly empty = '';
  protected override readonly rightAt = { x: 25, y: -100 };

  override onLoad(): void {
    super.onLoad();
    const { stone } = this;
    swellWith(stone, [stone], () => !this.isEnd);
    carry(this, stone, {
      step: within(-400, 450),
      lifted: (tap) => {
        if (this.isEnd) return;
        if (!tap) this.isRuning = true;
        this.clickMusic();
      },
    });
  }

  protected override closing(done: () => void): void {
    if (!this.isRuning) this.stone.run(moveBy(0.2, 0, 100));
    this.after(this.isRuning ? 0 : 0.4, done);
  }
}
