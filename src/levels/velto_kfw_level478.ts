import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

/** A neck pulled much too long. The head can be pushed back down. */
export class velto_kfw_level478 extends AutoLevel {
  head = node();
  neck = node();
  /** How high and how low the head can be. */
  neckMaxH = 0;
  neckMinH = 0;
  protected override readonly pause = 1.5;
  protected override readonly crossAt = { x: 48, y: -111 };

  override onLoad(): void {
    super.onLoad();
    this.neckMaxH = this.head.y;
    this.neckMinH = this.neck.y + this.neck.height / 7;
    this.setUpTouch(this.head);
  }

  setUpTouch(head: Node): void {
    carry(this, head, {
      step: (item, by) => (this.isEnd ? item.position : { x: item.x, y: item.y + by.y }),
      moved: () => {
        this.bend(Math.min(this.neckMaxH, Math.max(this.neckMinH, head.y)));
        return false;
      },
      lifted: (tap) => {
        if (tap || this.isFinsh) this.onBtn({ target: head }, 2);
      },
    });
  }

  private bend(y: number): void {
    this.head.y = y;
    this.neck.scaleY = (y - this.neck.y + 10) / this.neck.height;
    this.isFinsh = y < this.neckMinH + 30;
  }

  protected override autoSolve(): void {
    this.bend(this.neckMinH);
    this.onBtn({ target: this.head }, 2);
  }
}
