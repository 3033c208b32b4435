import { moveTo, scaleBy, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { Clamped } from './forms/drag.ts';

/** A roof on a square has five sides. */
export class velto_kfw_level228 extends OneCrossLevel {
  pieces = [1, 2, 3, 4, 5].map((i) => node(`btn${i}`));
  actionNode = node();

  override onLoad(): void {
    new Clamped(
      this.pieces,
      () => this.only1,
      (event) => this.onBtn(event, '1'),
    );
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (this.only1 && !this.btnState[0]) event.target.run(sequence(scaleBy(0.2, 1.2), scaleTo(0.2, 1)));
    super.onBtn(event, data);
  }

  protected override tick(): void {
    const [square, roof] = this.pieces;
    if (!this.only1 || this.timer < 0.2) return;
    if (!worldBox(square.children[0]).touches(worldBox(this.actionNode))) return;
    square.run(moveTo(0.3, roof.x, roof.y - 78));
    this.solve();
  }
}
