import { fadeIn, moveByY, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift, swellWith } from './forms/gestures.ts';

export class velto_kfw_level425 extends AutoLevel {
  tree = node();
  apple = node();
  /** Knocks in quick succession. */
  clickNum = 0;
  /** Seconds since the last of them. */
  timer1 = 0;
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.tree);
  }

  setUpTouch(tree: Node): void {
    swellWith(tree, [tree], () => !this.isEnd);
    tree.on('touch-start', () => {
      if (this.isEnd) return;
      this.timer1 = 0;
      this.clickNum++;
      this.clickMusic();
    });
    onLift(tree, () => {
      if (this.isEnd || this.clickNum < 5 || this.apple.active) return;
      this.apple.active = true;
      this.apple.opacity = 0;
      this.apple.run(sequence(fadeIn(0.2), moveByY(0.5, -200)));
    });
  }

  protected override tick(dt: number): void {
    this.timer1 += dt;
    if (this.timer1 > 0.5) this.clickNum = 0;
  }

  protected override autoSolve(): void {
    this.apple.active = true;
    this.onBtn({ target: this.apple }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target, { x: 25, y: -100 });
  }
}
