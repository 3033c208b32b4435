import { call, delay, fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OptionLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** Glass, match, candle. */
export class velto_kfw_level203 extends OptionLevel {
  fireNode = node();
  candleFire = node();
  btnNode = nodes('btn');
  rightId = 0;
  /** The match isn't lit. */
  only6 = true;

  override onLoad(): void {
    const [glass, , , match] = this.btnNode;
    let lookAtMatch = () => {};
    const light = () => {
      const lit = match.addComponent(velto_kfw_TouchDragger);
      lookAtMatch = homing(lit, 0.4, () => this.brought(lit));
      this.only6 = false;
    };
    const lookAtGlass = homing(glass.get(velto_kfw_TouchDragger) as velto_kfw_TouchDragger, 0.4, () =>
      this.burns(light),
    );
    this.poll(0.1, () => {
      if (this.only1 && this.only6) lookAtGlass();
      if (this.only1) lookAtMatch();
    });
  }

  private burning = false;

  private burns(light: () => void): boolean {
    const [glass, , , match] = this.btnNode;
    if (this.burning) return true;
    if (!parentBox(glass).holds(parentBox(match))) return false;
    const dragger = glass.get(velto_kfw_TouchDragger) as velto_kfw_TouchDragger;
    this.burning = true;
    dragger.stopMove();
    glass.run(
      sequence(
        moveTo(0.4, match.x - 30, match.y - 66),
        delay(0.3),
        call(() => {
          this.fireNode.active = true;
          this.fireNode.opacity = 1;
          this.fireNode.run(fadeIn(0.5));
          dragger.canMove = true;
          light();
        }),
      ),
    );
    return true;
  }

  private brought(lit: velto_kfw_TouchDragger): boolean {
    const [, , candle, match] = this.btnNode;
    if (!parentBox(match).touches(parentBox(candle))) return false;
    lit.stopMove();
    this.only1 = false;
    match.run(
      sequence(
        moveTo(0.4, candle.x + 35, candle.y + 76),
        call(() => {
          this.candleFire.active = true;
        }),
        delay(0.3),
        call(() => this.playRightAction()),
      ),
    );
    return true;
  }
}
