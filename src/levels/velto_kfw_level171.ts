import { call, moveBy, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { OptionLevel } from './forms/classic.ts';
import { allTouched } from './forms/gestures.ts';
import { onShared } from './forms/share.ts';

/** One sheet for two mouths: two fingers make two of it. */
export class velto_kfw_level171 extends OptionLevel {
  /** The right half of the sheet, and the left one. */
  btnNode = [node('btn1'), node('btn2')];
  bigWhitePaperNode = node();
  whitePaperNode = nodes();
  rightId = 0;
  protected override readonly quiet = true;

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.btnNode.forEach((half, i) => {
      half.on('touch-move', (event: TouchEvent) => {
        if (!this.only1) return;
        event.stopPropagation();
        const outward = i ? event.delta.x < 0 : event.delta.x > 0;
        if (outward && held()) this.tear(half, event.delta.x);
      });
    });
    onShared(this, () => common.gameScene?.showTipsUI('分享成功'));
  }

  private tear(half: Node, way: number): void {
    const [right, left] = this.btnNode;
    this.only1 = false;
    this.bigWhitePaperNode.active = false;
    for (const piece of this.whitePaperNode) piece.active = true;
    half.x += way;
    left.run(moveBy(0.3, -50, 0));
    right.run(
      sequence(
        moveBy(0.3, 50, 0),
        call(() => this.playRightAction()),
      ),
    );
  }
}
