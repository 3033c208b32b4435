import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onLift, swellWith } from './forms/gestures.ts';

/** Only children choose. */
export class velto_kfw_level740 extends DropLevel {
  /** Which books are held. */
  private readonly held = new Set<number>();

  override setUpTouch(book: Node, i: number): void {
    swellWith(book, [book], () => !this.isEnd);
    book.on('touch-start', () => {
      if (this.isEnd) return;
      this.held.add(i);
      this.clickMusic();
      if (![0, 1, 2].every((one) => this.held.has(one))) return;
      this.isFinsh = !this.held.has(3);
      this.onBtn({ target: book }, 0);
    });
    onLift(book, () => {
      this.held.delete(i);
      this.onBtn({ target: book }, 0);
    });
  }
}
