import { moveBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { Button, sameData } from '../engine/button.ts';
import type { Point } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { onSwipe } from './forms/gestures.ts';

/** The best mark lies on the sheet beneath. */
export class velto_kfw_level43 extends OneCrossLevel {
  paperNode = node('paper1');
  /** On a wrong option, and on the right one. */
  checkMarkNode = [node('checkMark1'), node('checkMark2')];
  protected override readonly rightId = 7;
  protected override hints = [{ after: () => common.tipBtnQuackTime, event: 'game_tip2' }];

  override onLoad(): void {
    for (const part of [this.paperNode, ...this.paperNode.children]) {
      onSwipe(
        part,
        (way) => way === 'left' && this.swipeAway(),
        () => this.only2,
        // A finger rolls while it taps an option.
        part === this.paperNode ? 2 : 20,
      );
    }
  }

  private swipeAway(): void {
    this.only2 = false;
    this.paperNode.run(moveBy(1, -1000, 0));
    // The finger that swipes may be lifted over an option.
    for (const option of this.paperNode.gather(Button)) option.enabled = false;
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (!this.only1) return;
    const mark = this.checkMarkNode[sameData(data, this.rightId) ? 1 : 0];
    mark.position = event.target.position;
    mark.active = true;
    super.onBtn(event, data);
  }

  protected override crossAt(): Point {
    return this.wrongNode.position;
  }

  override init(): void {
    super.init();
    this.checkMarkNode[0].active = false;
  }
}
