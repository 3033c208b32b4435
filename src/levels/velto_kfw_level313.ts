import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onStroke } from './forms/gestures.ts';

/** Cloths hide how deep the glasses are; a pull down draws them off. */
export class velto_kfw_level313 extends AutoLevel {
  itemArrayNode = nodes('chest');

  override onLoad(): void {
    super.onLoad();
    this.itemArrayNode.forEach((glass, i) => {
      this.setUpTouch(glass, i + 1);
    });
  }

  setUpTouch(glass: Node, id: number): void {
    onStroke(glass, ({ y }) => {
      if (this.isEnd) return;
      if (y < -10) this.reveal(glass);
      else this.onBtn({ target: glass.parent as Node }, id);
    });
  }

  private reveal(glass: Node): void {
    glass.opacity = 255;
    if (glass.parent?.name !== 'item2') return;
    this.isFinsh = true;
    this.playBtnSound();
  }

  protected override autoSolve(): void {
    this.reveal(this.itemArrayNode[1]);
    this.onBtn({ target: this.itemArrayNode[1].parent as Node }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
