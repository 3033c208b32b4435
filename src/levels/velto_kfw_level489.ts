import { call, jumpBy, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Nothing wakes him like the door. */
export class velto_kfw_level489 extends DropLevel {
  women = node('woman');
  doorSprite = part(Sprite, 'door');
  doorSpriteFrame: Look = 'own/door-open';
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 3;
  protected override readonly targets = 1;

  override setUpTouch(item: Node, i: number): void {
    if (i !== this.last) super.setUpTouch(item, i);
  }

  protected override released(release: Release): void {
    const { item, i, tap, path, hits, start, end } = release;
    if (i === this.last - 1 && this.opens(tap, start.y - end.y)) {
      this.openDoor();
      return;
    }
    if (tap || hits.length) this.onBtn({ target: item }, 2);
    this.sendHome(i, hits.length ? path : 0, () => this.slideHome(i));
    this.clickMusic();
  }

  protected opens(_tap: boolean, down: number): boolean {
    return down > 20;
  }

  protected openDoor(): void {
    this.clickMusic();
    this.women.active = true;
    this.doorSprite.look = this.doorSpriteFrame;
    this.bagArray[this.last - 1].active = false;
    const startled = this.bagArray[this.last].child(0);
    if (startled) startled.active = true;
    this.isFinsh = true;
    for (const wait of [0.2, 0.4]) this.after(wait, () => this.clickMusic());
    this.women.run(
      sequence(
        jumpBy(0.5, 0, 0, 20, 2),
        call(() => this.autoSolve()),
      ),
    );
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
