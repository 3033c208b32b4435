import { call, delay, fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OptionLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** Glass, match, candle. */
export class velto_kfw_level203 extends OptionLevel {
  fireNode = node();
  candleFire = node();
  btnNode = nodes('btn');
  glass = part(velto_kfw_TouchDragger, 'btn1');
  match = part(velto_kfw_TouchDragger, 'btn4');
  rightId = 0;
  /** The match isn't lit. */
  only6 = true;
  /** The glass is at work. */
  private burning = false;

  override onLoad(): void {
    homing(this, this.glass, 0.4, () => this.burning || !this.only6 || this.burns());
    homing(this, this.match, 0.4, () => this.burning || this.only6 || this.brought());
    this.match.stopMove();
  }

  private burns(): boolean {
    const [glass, match] = [this.glass.node, this.match.node];
    if (!parentBox(glass).holds(parentBox(match))) return false;
    this.burning = true;
    this.glass.stopMove();
    glass.run(
      sequence(
        moveTo(0.4, match.x - 30, match.y - 66),
        delay(0.3),
        call(() => this.light()),
      ),
    );
    return true;
  }

  private light(): void {
    this.fireNode.active = true;
    this.fireNode.opacity = 1;
    this.fireNode.run(fadeIn(0.5));
    this.glass.canMove = true;
    this.match.canMove = true;
    this.only6 = false;
    this.burning = false;
  }

  private brought(): boolean {
    const [, , candle, match] = this.btnNode;
    if (!parentBox(match).touches(parentBox(candle))) return false;
    this.match.stopMove();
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
