// Things are tapped in the right order.

import { nodes } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { type Shape, YELLOW } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { type Answer, AutoLevel } from './auto.ts';
import { onLift, swellWith } from './gestures.ts';
import { ConfirmLevel } from './options.ts';
import { group, hidden, type Spot, text, thing } from './scene.ts';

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

  protected override miss(): void {
    for (const badge of this.numNode) badge.active = false;
    this.btnIndexList = [];
    super.miss();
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

/** Six things to tap, stamped with their turn; OK judges them. Their ranks follow their names. */
export abstract class RankLevel extends AutoLevel {
  bagArray = nodes('item');
  turns = nodes('turn');
  /** Ranks in the order tapped. */
  clickArray: number[] = [];
  private isInit = false;
  protected override readonly rightId = 8;

  protected abstract override answered(): boolean;

  override onLoad(): void {
    this.bagArray.forEach((item, rank) => {
      swellWith(item, [item], () => !this.isEnd);
      onLift(item, () => this.clickBtn(rank));
    });
  }

  clickBtn(rank: number): void {
    if (this.isEnd || this.isInit || this.clickArray.includes(rank)) return;
    this.clickArray.push(rank);
    this.clickMusic();
    const turn = this.turns[rank];
    turn.active = true;
    const label = turn.seek('place')?.get(Label);
    if (label) label.string = String(this.clickArray.length);
  }

  override onOkBtn(event: Answer): void {
    if (!this.isEnd && !this.isInit) super.onOkBtn(event);
  }

  protected override wrong(target?: { x: number; y: number }): void {
    this.isInit = true;
    this.playWrongAction(this.node, target && { x: target.x, y: target.y });
  }
  override init(): void {
    this.isInit = false;
    this.clickArray = [];
    for (const turn of this.turns) turn.active = false;
  }
}

/** Cards in the order of their ranks, each with the stamp for its turn. */
export const rankItems = (all: readonly (readonly [at: Spot, look: Shape])[]): NodeData[] =>
  all.map(([at, look], i) =>
    thing(`item${i + 1}`, at, look, [215, 240], {
      children: [
        hidden(
          group(
            `turn${i + 1}`,
            [80, 95],
            [thing('stamp', [0, 0], { draw: 'circle', fill: YELLOW }, 72), text('place', [0, 0], '1', 44)],
          ),
        ),
      ],
    }),
  );
