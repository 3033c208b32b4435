import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { SpotsLevel } from './forms/find.ts';
import { onLift } from './forms/gestures.ts';

/** A touch beside the hidden one is wrong where it falls. */
export class velto_kfw_level714 extends SpotsLevel {
  redCircle = node();

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.pic);
  }

  setUpTouch(picture: Node): void {
    onLift(picture, ({ location }) => {
      if (this.isEnd) return;
      this.clickMusic();
      this.playWrongAction(this.node, this.node.toLocal(location));
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.redCircle }, 2);
  }

  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 138, y: -205 });
  }
}
