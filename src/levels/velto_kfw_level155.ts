import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { DragLevel, lies } from './forms/drag.ts';

/** The last two pictures are the halves of a heart. */
export class velto_kfw_level155 extends DragLevel {
  star: Look = '';
  pictures = nodes('picture');

  protected right(): boolean {
    const [, , left, right] = this.pictures;
    return lies(right, left, [-100, 100], [-100, 100]);
  }

  protected override solve(): void {
    const [, , left, right] = this.pictures;
    this.only1 = false;
    const join = () => {
      left.active = false;
      this.relook(right, this.star);
    };
    right.run(
      sequence(
        moveTo(0.4, left.x + 12, left.y - 1),
        delay(0.4),
        call(join),
        delay(0.4),
        call(() => this.playRightAction()),
      ),
    );
  }
}
