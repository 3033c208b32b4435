import { node } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

/** A point can be rubbed out. */
export class velto_kfw_level490 extends AutoLevel {
  pointNode = node('point');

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
    });
  }

  protected override autoSolve(): void {
    this.pointNode.opacity = 0;
    super.autoSolve();
  }
  protected override right(): void {
    this.tickBy({ x: 0, y: 0 }, 240, -210);
  }
}
