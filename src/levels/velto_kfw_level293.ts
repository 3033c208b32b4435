import { node } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { onStrip, onTap } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** The boss stands where nobody looks first. */
export class velto_kfw_level293 extends TouchLevel {
  touchNode = node();
  content = node();
  others = [node('man1'), node('man2')];
  man3 = node('man3');
  protected override readonly pause = 0.9;

  override onLoad(): void {
    this.man3.x = Math.min(this.man3.x, -screen.width / 2 - 150);
    onStrip(this.touchNode, this.content, [0, screen.width], () => this.only1);
    this.decoys(...this.others);
    onTap(this.man3, () => {
      if (!this.only1) return;
      const foot = this.man3.toWorld({ x: 0, y: -this.man3.height / 2 - 20 });
      this.rightNode.position = this.node.toLocal(foot);
      this.playRightAction();
    });
  }
}
