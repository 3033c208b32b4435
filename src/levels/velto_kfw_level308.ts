import { moveBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import { carry, onScreen } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level308 extends CounterLevel {
  okBtnNode = node('okBtn');
  protected readonly answer = 200;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const { okBtnNode } = this;
    const home = okBtnNode.position;
    let back = false;
    carry(this, okBtnNode, {
      step: onScreen,
      moved: () => {
        const reach = (size: number) => size / 2 + 200;
        back =
          Math.abs(okBtnNode.x - home.x) < reach(okBtnNode.width) &&
          Math.abs(okBtnNode.y - home.y) < reach(okBtnNode.height);
        if (!back) okBtnNode.active = false;
        return !back;
      },
      lifted: () => {
        if (back) okBtnNode.position = home;
        back = false;
      },
    });
  }

  override touchBtn(event: unknown, data: string): void {
    super.touchBtn(event, data);
    if (sameData(data, this.answer) && !this.isEnd) {
      this.write(this.answer);
      this.sureBtn();
    }
  }

  override sureBtn(): void {
    if (!this.isEnd) super.sureBtn();
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }
  protected override wrong(): void {
    this.playWrongAction(this.box);
  }

  eggOpenAniamtion(): void {
    const { okBtnNode } = this;
    const tick = () => this.playRightAction(okBtnNode.parent as Node, { x: 25, y: -250 });
    if (!okBtnNode.active) {
      tick();
      return;
    }
    okBtnNode.run(moveBy(0.3, 0, 150));
    this.after(0.3, tick);
  }
}
