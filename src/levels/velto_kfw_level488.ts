import { call, moveByX, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level488 extends DropLevel {
  ballon = node();
  initNode = node('slots');
  ballonLabel = part(Label, 'percent');
  finshNum = 3;
  /** What the label shows on its way to what is done. */
  private shown = 70;
  private readonly placed = new Set<number>();
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 8, 1 / 2] as const;
  protected override readonly targets = 1;

  protected override movable(i: number): boolean {
    return i !== this.last && !this.placed.has(i);
  }

  override setUpTouch(item: Node, i: number): void {
    if (i !== this.last) super.setUpTouch(item, i);
  }

  protected override released({ i, hits }: Release): void {
    this.clickMusic();
    if (hits.length) this.fill(i);
    else this.slideHome(i);
  }

  private fill(i: number): void {
    this.placed.add(i);
    this.bagArray[i].off('touch-start');
    this.finshNum--;
    const step = this.bagArray[i].width + 6;
    this.initPos[i].pos = { x: this.initNode.x + this.placed.size * step, y: this.initNode.y };
    this.slideHome(i);
    this.ballon.run(
      sequence(
        moveByX(0.3, step),
        call(() => {
          if (!this.finshNum && !this.isFinsh) super.autoSolve();
        }),
      ),
    );
  }

  /** Ten percent in 0.3 s. */
  protected override tick(dt: number): void {
    this.shown = Math.min(100 - this.finshNum * 10, this.shown + (dt * 10) / 0.3);
    this.ballonLabel.string = `${Math.floor(this.shown)}%`;
  }

  protected override autoSolve(): void {
    for (const i of [0, 1, 2]) if (!this.placed.has(i)) this.fill(i);
  }
  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
