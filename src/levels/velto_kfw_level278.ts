import { node } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { onSpread } from './forms/fingers.ts';
import { TouchLevel } from './forms/touch.ts';

/** The fridge grows, not the courage. */
export class velto_kfw_level278 extends TouchLevel {
  elephant = node();
  frige = node('fridge');

  override onLoad(): void {
    onSpread(this.frige, 1.5, () => this.only1);
    for (const one of [this.frige, this.elephant]) {
      const dropped = (path: number) => {
        if (path < 5) this.onBtn(one);
        else this.checkResult();
      };
      this.follow(one, { dropped, raise: false });
    }
  }

  checkResult(): void {
    if (!parentBox(this.frige).holds(parentBox(this.elephant))) return;
    const { x, y, height } = this.elephant;
    this.rightNode.position = { x, y: y - height / 2 };
    this.playRightAction();
  }
}
