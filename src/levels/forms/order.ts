import { nodes } from '../../engine/bindings.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { ConfirmLevel } from './classic.ts';

/** Things to tap in the order of their numbers, each badged with its turn; judged at the last one. */
export abstract class TapOrderLevel extends ConfirmLevel {
  /** The badges, first to last. */
  numNode = nodes('num');
  /** Where the badge of each thing stands. */
  posNode = nodes('pos');
  btnIndexList: number[] = [];

  onBtn(event: TouchEvent, data: string): void {
    const all = this.posNode.length;
    if (!this.free || this.btnIndexList.length >= all) return;
    this.playBtnSound();
    const index = Number(data);
    if (this.btnIndexList.includes(index)) return;
    const badge = this.numNode[this.btnIndexList.length];
    this.btnIndexList.push(index);
    badge.position = this.posNode[index - 1].position;
    badge.active = true;
    event.stopPropagation();
    if (this.btnIndexList.length < all) return;
    if (this.right()) this.solve();
    else this.startOver();
  }

  protected right(): boolean {
    return this.btnIndexList.every((index, i) => index === i + 1);
  }

  /** The badges stay for a second, then the cross comes. */
  private startOver(): void {
    this.only2 = false;
    this.btnIndexList = [];
    this.after(1, () => {
      for (const badge of this.numNode) badge.active = false;
      this.miss();
    });
  }
}

/** The same, but OK judges what was tapped, against an order of the level's own. */
export abstract class ListedOrderLevel extends ConfirmLevel {
  numNode = nodes('num');
  posNode = nodes('pos');
  btnIndexList: number[] = [];
  protected abstract readonly answer: readonly number[];

  onBtn(event: TouchEvent, data: string): void {
    if (!this.free) return;
    this.playBtnSound();
    const index = Number(data);
    if (this.btnIndexList.includes(index)) return;
    const badge = this.numNode[this.btnIndexList.length];
    this.btnIndexList.push(index);
    badge.position = this.posNode.find(({ name }) => name === `pos${index}`)?.position ?? badge.position;
    badge.active = true;
    event.stopPropagation();
  }

  onOKBtn(): void {
    this.onOkBtn();
  }

  protected right(): boolean {
    return this.btnIndexList.join() === this.answer.join();
  }

  protected override miss(): void {
    for (const badge of this.numNode) badge.active = false;
    this.btnIndexList = [];
    super.miss();
  }
}
