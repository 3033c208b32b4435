import { call, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { distance } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OptionLevel } from './forms/classic.ts';
import { onLift } from './forms/gestures.ts';

/** Three storeys on top of four make a seventh floor. */
export class velto_kfw_level202 extends OptionLevel {
  btnNode = nodes('house');
  rightId = 0;
  /** The house isn't sliding home. */
  only7 = true;

  override onLoad(): void {
    const [, house, , ground] = this.btnNode;
    const home = house.position;
    house.on('touch-move', ({ delta }: TouchEvent) => {
      if (!this.only1) return;
      const y = house.y + delta.y;
      house.position = {
        x: Math.min(250, Math.max(-250, house.x + delta.x)),
        y: y > 195 ? 185 : y < -470 ? -460 : y,
      };
    });
    onLift(house, () => {
      if (!this.only7 || !this.only1) return;
      this.only7 = false;
      if (parentBox(house).touches(parentBox(ground))) {
        this.only1 = false;
        house.run(
          sequence(
            moveTo(0.4, -205, -47),
            call(() => this.playRightAction()),
          ),
        );
        return;
      }
      if (distance(house, home) < 2) this.miss(1);
      house.run(
        sequence(
          moveTo(0.4, home.x, home.y),
          call(() => {
            this.only7 = true;
          }),
        ),
      );
    });
  }
}
