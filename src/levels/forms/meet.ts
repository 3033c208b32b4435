import { node } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';
import { carry, meets, within } from './carry.ts';

/** One thing answers the moment it meets its place; let go before, it jumps home. */
export abstract class MeetLevel extends AutoLevel {
  sunNode = node('piece');
  mountainNode = node('place');
  protected override readonly pause: number = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.sunNode);
  }

  setUpTouch(item: Node): void {
    const home = item.position;
    carry(this, item, {
      step: within(-450, 450),
      moved: () => {
        if (item !== this.sunNode || !meets(item, this.mountainNode)) return false;
        this.autoSolve();
        return true;
      },
      lifted: (tap) => {
        if (!this.isEnd) this.missed(item, home, tap);
      },
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.sunNode }, 2);
  }

  protected missed(item: Node, home: Point, _tap: boolean): void {
    item.position = home;
  }

  protected override wrong(target?: Node): void {
    this.playWrongAction(this.node, target?.position);
  }
}
