import { call, moveBy, moveTo, repeatForever, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level631 extends DropLevel {
  lion1 = node();
  lion2 = node();
  boomAudio = clip('velto_kfw_boom');
  protected override readonly raise = false;
  protected override readonly movers = 1;
  protected override readonly targets = 2;

  override onLoad(): void {
    super.onLoad();
    for (const cub of [this.lion1, this.lion2]) {
      cub.child(0)?.run(repeatForever(moveBy(0.1, 0, 5), moveBy(0.1, 0, -5)));
    }
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (hits[0] === this.last - 1) this.isFinsh = true;
    if (tap || (hits.length && this.isFinsh)) this.onBtn({ target: item }, i);
    if (this.isFinsh) return;
    this.clickMusic();
    this.slideHome(i);
  }

  protected override right(item: Node = this.bagArray[0]): void {
    const { x, y } = this.bagArray[this.last - 1];
    this.sound(this.boomAudio);
    item.run(
      sequence(
        moveTo(0.1, x + 28, y + 61),
        call(() => {
          this.lion1.run(moveBy(0.2, 170, -230));
          this.lion2.run(moveBy(0.2, 100, -250));
          this.tickBy({ x, y });
        }),
      ),
    );
  }
}
