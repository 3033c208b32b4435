import { call, delay, hide, jumpBy, moveBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import { AutoLevel } from './forms/auto.ts';
import { swellWith } from './forms/gestures.ts';

/** What he looks for is in his own hand. */
export class velto_kfw_level676 extends AutoLevel {
  wallet = node();
  cash = node();
  finshNum = 0;
  isRuning = false;
  protected override readonly rightId = 0;
  protected override readonly tickAt = { x: 225, y: -150 };

  override onLoad(): void {
    super.onLoad();
    swellWith(this.wallet, [this.wallet], () => !this.isEnd && !this.isRuning);
  }

  clickBtn(): void {
    if (this.isEnd || this.isRuning) return;
    this.clickMusic();
    this.isRuning = true;
    this.finshNum++;
    if (this.finshNum > 1) this.spill();
    else {
      this.wallet.run(
        sequence(
          moveBy(0.2, 0, -150),
          call(() => {
            this.isRuning = false;
          }),
        ),
      );
    }
  }

  private spill(): void {
    const { wallet, cash } = this;
    wallet.run(sequence(scaleTo(0.1, 0), hide()));
    for (const way of [-1, 0, 1]) {
      const note = this.node.addChild(clone(cash));
      note.position = wallet.position;
      note.active = true;
      note.scale = 0;
      note.run(sequence(delay(0.1), spawn(jumpBy(0.2, 100 * way, 30, 100), scaleTo(0.1, 1))));
    }
    this.after(0.3, () => this.autoSolve());
  }
}
