import { node, nodes } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, overSides } from './forms/carry.ts';

export class velto_kfw_level340 extends AutoLevel {
  duckMouth = node('pencil');
  otherNode = nodes('other');
  duck = node('sharpener');

  override onLoad(): void {
    super.onLoad();
    for (const item of [this.duckMouth, ...this.otherNode]) this.setUpTouch(item);
  }

  /** Out of the sharpener, the pencil shows its point. */
  setUpTouch(item: Node): void {
    const home = item.position;
    carry(this, item, {
      step: overSides,
      moved: () => {
        if (item !== this.duckMouth || itemBox(this.duck).has(item.position)) return false;
        this.isFinsh = true;
        return true;
      },
      lifted: () => {
        this.after(0.5, () => {
          if (!this.isEnd) item.position = home;
        });
        this.onBtn({ target: item }, 2);
      },
    });
  }

  protected override right(): void {
    this.playRightAction(this.duck);
  }
  /** The pencil is held by its point; the cross belongs on what is seen of it. */
  protected override wrong(target: Node): void {
    this.playWrongAction(target, { x: 0, y: (0.5 - target.anchorY) * target.height });
  }
}
