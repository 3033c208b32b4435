import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onStretch } from './forms/fingers.ts';
import { onLift } from './forms/gestures.ts';

/** Small enough, a tomato is sold as fruit. */
export class velto_kfw_level334 extends AutoLevel {
  bookNode = node('tomato');

  private get picture(): Node {
    return this.bookNode.children[0];
  }

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.bookNode);
  }

  setUpTouch(card: Node): void {
    onStretch(
      card,
      this.picture,
      [0.5, 1],
      () => !this.isEnd,
      (scale) => {
        this.isFinsh = scale <= 0.6;
      },
    );
    onLift(card, () => this.onBtn({ target: card }, 2));
  }

  protected override autoSolve(): void {
    this.picture.scale = 0.5;
    this.isFinsh = true;
    this.onBtn({ target: this.bookNode }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 25, y: -75 });
  }
}
