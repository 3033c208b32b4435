import { node } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { carry, onScreen } from './forms/carry.ts';

export class velto_kfw_level301 extends AutoLevel {
  okBtnNode = node('okBtn');
  countNum = 0;
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    carry(this, this.okBtnNode, {
      step: onScreen,
      lifted: (tap) => {
        if (tap) this.onBtn({ target: this.okBtnNode }, 1);
      },
    });
  }

  override onBtn(event: Answer, id: string | number): void {
    if (this.isEnd) return;
    if (sameData(id, 2)) {
      this.countNum++;
      this.clickMusic();
      if (this.countNum < 5) return;
    }
    super.onBtn(event, id);
  }

  protected override right(): void {
    this.playRightAction(this.okBtnNode.parent as Node, { x: 135, y: -210 });
  }
}
