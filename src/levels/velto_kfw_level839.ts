import { call, jumpBy, moveByX, moveTo, repeat, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { meets } from './forms/carry.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Foam, water, towel: in that order. */
export class velto_kfw_level839 extends DropLevel {
  woman = node('bare');
  man = node();
  waterSpriteFrame: Look = 'droplet';
  /** The towel is wet. */
  isChange = false;
  private foamed = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 3;
  protected override readonly targets = 1;

  protected override solves(i: number): boolean {
    return i === 0 && this.foamed && this.isChange;
  }

  protected override moved(towel: Node, i: number): void {
    if (i || this.isChange || !meets(towel, this.bagArray[this.last - 1], 0.5)) return;
    this.isChange = true;
    this.relook(towel, this.waterSpriteFrame);
  }

  protected override released(release: Release): void {
    const { item, i, tap, hits } = release;
    if (i !== 1 || tap || !hits.length) {
      super.released(release);
      return;
    }
    this.foamed = true;
    item.active = false;
    this.clickMusic();
    const foam = this.bagArray[this.last].child(0);
    if (foam) foam.active = true;
  }

  protected override right(): void {
    const [towel] = this.bagArray;
    const face = this.bagArray[this.last];
    towel.run(
      sequence(
        moveTo(0.1, face.x, face.y),
        moveByX(0.15, -50),
        repeat(2, moveByX(0.3, 100), moveByX(0.3, -100)),
        call(() => {
          face.active = false;
          towel.active = false;
          this.woman.active = true;
          this.man.run(sequence(scaleTo(0.1, -1, 1), jumpBy(1, 450, 0, 50, 4)));
          this.after(1, () => this.tickBy(face));
        }),
      ),
    );
  }
}
