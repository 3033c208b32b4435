// Things are tapped in the right order.

import { nodes } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { ConfirmLevel } from './options.ts';

/** Each thing is badged with its turn; OK judges them. */
export abstract class ListedOrderLevel extends ConfirmLevel {
  /** The badges, first to last. */
  numNode = nodes('num');
  /** Where the badge of each thing stands. */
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

  protected override answered(): boolean {
    return this.btnIndexList.join() === this.answer.join();
  }

  protected override miss(on?: Node): void {
    for (const badge of this.numNode) badge.active = false;
    this.btnIndexList = [];
    super.miss(on);
  }
}

/**
 * Things tapped in the order of their numbers, judged at the last one. A wrong order is shown for a second before its
 * cross.
 */
export abstract class TapOrderLevel extends ListedOrderLevel {
  protected get answer(): number[] {
    return this.posNode.map((_, i) => i + 1);
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (!this.free) return;
    super.onBtn(event, data);
    if (this.btnIndexList.length < this.posNode.length) return;
    if (this.answered()) this.solve();
    else {
      this.only2 = false;
      this.after(1, () => this.miss());
    }
  }
}
