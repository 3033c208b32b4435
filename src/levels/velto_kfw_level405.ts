import { node } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

export class velto_kfw_level405 extends AutoLevel {
  pointNode = node('cloud');

  override onLoad(): void {
    super.onLoad();
    carry(this, this.pointNode, {
      step: ({ position }) => position,
      moved: () => {
        if (this.isEnd) return true;
        this.pointNode.opacity -= 3;
        if (this.pointNode.opacity > 0) return false;
        this.autoSolve();
        return true;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: this.pointNode }, 2);
      },
    });
  }

  protected override autoSolve(): void {
    this.pointNode.opacity = 0;
    super.autoSolve();
  }
  protected override right(): void {
    this.playRightAction(this.node, { x: 40, y: -210 });
  }
}
