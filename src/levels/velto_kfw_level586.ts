import { call, moveBy, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, within } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

/** The odd one hides under another. */
export class velto_kfw_level586 extends AutoLevel {
  bagArray = nodes('item');
  protected override readonly needsFlag = false;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    for (const pig of this.bagArray) {
      swellWith(pig, [pig], () => !this.isEnd);
      carry(this, pig, {
        step: within(-400, 400, true),
        lifted: (tap) => {
          if (tap) this.onBtn({ target: pig }, 1);
          else this.clickMusic();
        },
      });
    }
  }

  protected override autoSolve(): void {
    this.bagArray[2].run(
      sequence(
        moveBy(0.5, 200, 0),
        call(() => this.onBtn({}, 2)),
      ),
    );
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 60, -100);
  }
}
