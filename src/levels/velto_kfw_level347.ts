import { node } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';

export class velto_kfw_level347 extends AutoLevel {
  numBox = node('badges');
  /** What comes next, by the numbers of the buttons. */
  clickArray = [1, 2, 4, 3, 5];
  countNum = 0;

  override onBtn(event: Answer, id: string | number): void {
    if (this.isEnd) return;
    if (!sameData(id, this.clickArray[this.countNum])) {
      this.playWrongAction(this.node, event.target?.position);
      return;
    }
    this.createNum(this.countNum++);
    this.clickMusic();
    if (this.countNum < this.clickArray.length) return;
    this.isFinsh = true;
    this.isEnd = true;
    this.playRightAction(this.node, { x: 25, y: -50 });
  }

  createNum(index: number): void {
    this.numBox.children[index].active = true;
  }

  override init(): void {
    for (const badge of this.numBox.children) badge.active = false;
    this.countNum = 0;
  }

  protected override autoSolve(): void {
    this.init();
    for (const id of this.clickArray) this.onBtn({}, id);
  }
}
