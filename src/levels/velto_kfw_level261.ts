import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** What can't be seen from the front shows at a corner. */
export class velto_kfw_level261 extends TouchLevel {
  books = nodes('book');
  corners = nodes('touch');
  protected override readonly pause = 2;
  /** How far each corner has been rubbed. */
  private readonly rubbed = [0, 0];
  private readonly opened = [false, false];

  override onLoad(): void {
    this.corners.forEach((corner, i) => {
      const book = this.books[i];
      corner.on('touch-move', ({ delta }: TouchEvent) => {
        if (!this.only1) return;
        this.rubbed[i] += Math.abs(delta.x) + Math.abs(delta.y);
        if (this.rubbed[i] > 200 && !this.opened[i]) this.turnUp(book, i);
      });
      onLift(corner, () => {
        if (!this.only1) return;
        if (this.opened.every((on) => on)) this.playRightAction();
        else if (this.rubbed[i] < 10) this.onBtn(book);
      });
    });
    this.decoys(...this.books);
  }

  private turnUp(book: Node, i: number): void {
    const cover = book.get(Sprite);
    this.opened[i] = true;
    this.playBtnSound();
    if (cover) cover.look = null;
    for (const child of book.children) child.active = true;
  }
}
