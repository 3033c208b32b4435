import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { stopDrags } from './forms/drag.ts';

/** The last two pictures are the halves of a heart. */
export class velto_kfw_level155 extends ClassicLevel {
  star: Look = '';
  pictures = nodes('picture');

  override onLoad(): void {
    this.poll(0.1, () => this.look());
  }

  private look(): void {
    const [, , left, right] = this.pictures;
    const held = [left, right].some((half) => half.get(velto_kfw_TouchDragger)?.getMoveState());
    if (!this.only1 || held || Math.abs(left.x - right.x) > 100 || Math.abs(left.y - right.y) > 100) return;
    this.only1 = false;
    stopDrags(this.node);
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
