import { nodes } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';
import { carry, within } from './carry.ts';

/** All things of one kind are tapped away, the one in the question too; a tap on another brings them back. */
export abstract class AwayLevel extends AutoLevel {
  balls = nodes('ball');
  others = nodes('other');
  initPos = new Map<Node, Point>();
  protected override readonly needsFlag = false;
  /** The wanted things below the question follow a finger, as the others do. */
  protected readonly loose: boolean = false;

  override onLoad(): void {
    super.onLoad();
    this.balls.forEach((ball, i) => {
      this.setUpTouch(ball, this.loose && i > 0, () => this.take(ball));
    });
    for (const other of this.others) this.setUpTouch(other, true, () => this.onBtn({ target: other }, 1));
  }

  setUpTouch(item: Node, loose: boolean, tapped: () => void): void {
    this.initPos.set(item, item.position);
    carry(this, item, {
      slack: 5,
      step: loose ? within(-400, 400, true) : () => item.position,
      lifted: (tap) => {
        if (!tap || this.isEnd) return;
        tapped();
        this.clickMusic();
      },
    });
  }

  private take(ball: Node): void {
    ball.active = false;
    if (this.balls.every(({ active }) => !active)) this.autoSolve();
  }

  protected override wrong(target?: Node): void {
    this.playWrongAction(this.node, target?.position);
  }

  override init(): void {
    if (this.isEnd) return;
    for (const [item, home] of this.initPos) {
      item.active = true;
      item.position = home;
    }
  }
}
