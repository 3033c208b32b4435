import { call, moveTo, rotateTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level642 extends DropLevel {
  headNode = node('longHead');
  neckNode = node('neck');
  protected override readonly movers = 0;
  protected override readonly tickAt = { x: 25, y: -281 };

  protected override released({ item, i, tap, start, end }: Release): void {
    if (end.x - start.x >= 40) this.isFinsh = true;
    if (tap || this.isFinsh) this.onBtn({ target: item }, i);
  }

  /** The neck grows towards his neighbour's sheet. */
  protected override right(): void {
    this.bagArray[0].active = false;
    this.headNode.active = true;
    this.neckNode.active = true;
    this.headNode.run(spawn(rotateTo(0.1, 0), moveTo(0.4, 31, 0)));
    this.neckNode.run(
      sequence(
        spawn(rotateTo(0.1, 0), scaleTo(0.4, 1)),
        call(() => this.playRightAction()),
      ),
    );
  }
}
