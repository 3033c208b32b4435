import { call, jumpTo, moveTo, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A mouse hides in the can until it gets hot. */
export class velto_kfw_level650 extends DropLevel {
  fireArray = nodes('fire');
  mouse = node();
  /** The stove burns. */
  isOpen = false;
  /** The can stands on it. */
  private heated = false;
  protected override readonly raise = false;
  protected override readonly wanted = null;

  protected override released(release: Release): void {
    const { item, i, tap, hits } = release;
    if (i === this.last) {
      if (tap) this.openBtn();
      return;
    }
    if (i === 0) this.heated = !tap && hits[0] === this.last;
    if (this.heated && i === 0) {
      const stove = this.bagArray[this.last];
      const { x, y } = stove;
      this.mountainPos[0].pos = { x, y: y + 100 };
      item.run(moveTo(0.1, x, y + 100));
      this.cook();
    } else if (i || tap || hits.length) super.released(release);
  }

  openBtn(): void {
    this.clickMusic();
    this.isOpen = !this.isOpen;
    for (const flame of this.fireArray) {
      flame.active = this.isOpen;
      flame.stopAllActions();
      if (this.isOpen) flame.run(repeatForever(scaleTo(0.3, 0.9), scaleTo(0.3, 1)));
    }
    this.cook();
  }

  private cook(): void {
    if (this.isOpen && this.heated) this.autoSolve();
  }

  protected override right(): void {
    const [can, cat] = this.bagArray;
    const stove = this.bagArray[this.last];
    const { mouse } = this;
    mouse.scale = 0;
    mouse.active = true;
    mouse.position = can.position;
    mouse.run(scaleTo(0.1, 1));
    mouse.run(
      sequence(
        jumpTo(0.3, cat.x + 20, cat.y, 100),
        call(() => this.tickBy(stove, 75, -100)),
      ),
    );
  }
}
