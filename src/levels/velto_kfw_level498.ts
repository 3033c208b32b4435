import { call, delay, moveTo, rotateTo, sequence } from '../engine/actions.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level498 extends DropLevel {
  waterSpriteFrame: Look = 'tropical-drink';
  /** The way that the drink was shaken. */
  clothesDistance = 0;
  protected override readonly movers = ALL;
  protected override readonly ceiling = 350;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== 0) return;
    item.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.isMoving) this.clothesDistance += Math.hypot(delta.x, delta.y);
    });
  }

  protected override released(release: Release): void {
    const { i, tap, hits } = release;
    this.isFinsh = i === 0 && this.clothesDistance >= 2000 && (tap || hits.length > 0);
    super.released(release);
  }

  protected override right(): void {
    const [drink, , boy] = this.bagArray;
    this.relook(drink, this.waterSpriteFrame);
    drink.run(
      sequence(
        moveTo(0.2, boy.x + 185, boy.y - 120),
        rotateTo(0.2, -65),
        delay(0.4),
        rotateTo(0.2, 0),
        rotateTo(0.2, -65),
        call(() => this.tickBy(boy, 25, -150)),
      ),
    );
  }
}
