import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DESIGN, screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level327 extends AutoLevel {
  titleNode = node();
  duckNode = node();

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.titleNode);
  }

  setUpTouch(title: Node): void {
    const { duckNode } = this;
    const most = (400 * screen.height) / DESIGN.height;
    title.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.isEnd) return;
      const y = title.y + delta.y;
      if (y >= -most && y <= Math.max(most, title.y)) title.y = y;
      this.isFinsh = title.y <= duckNode.y - duckNode.height / 2;
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.duckNode }, 2);
  }
  protected override right(target: Node): void {
    this.playRightAction(this.node, { x: target.x + 130, y: target.y - 60 });
  }
}
