import { scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';

/** What he sees, row by row from the top. */
const VIEW = [0, 0, 0, 0, 0, 0, 1, 0, 0, 1, 1, 0, 1, 1, 1, 1];
const CELL = 98;

export class velto_kfw_level665 extends AutoLevel {
  itemLayout = node('layout');
  itemNode = node('item');
  protected override readonly rightId = 0;
  nowArr = VIEW.map(() => 0);
  finshArr = VIEW;

  override onLoad(): void {
    super.onLoad();
    this.finshArr.forEach((_, i) => {
      const cell = this.itemLayout.addChild(clone(this.itemNode));
      cell.name = `cell${i}`;
      cell.position = { x: ((i % 4) - 1.5) * CELL, y: (1.5 - Math.floor(i / 4)) * CELL };
      cell.active = true;
      this.setUpTouch(cell, i);
    });
  }

  setUpTouch(cell: Node, i: number): void {
    cell.on('touch-start', () => {
      if (!this.isEnd) cell.run(scaleTo(0.1, 1.05));
    });
    onLift(cell, () => {
      if (this.isEnd) return;
      cell.run(scaleTo(0.1, 1));
      this.nowArr[i] = 1 - this.nowArr[i];
      (cell.child(0) as Node).active = this.nowArr[i] === 1;
      this.isFinsh = this.finshArr.every((on, k) => on === this.nowArr[k]);
      if (this.isFinsh) this.onBtn({ target: this.itemLayout }, 0);
      this.clickMusic();
    });
  }

  protected override right(): void {
    this.tickBy(this.itemLayout, 250, -150);
  }
}
