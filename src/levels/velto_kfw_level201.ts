import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { bus } from '../engine/events.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';
import { flash } from './forms/share.ts';

type Cup = velto_kfw_TouchDragger;

/** Too hot, too cold; poured together, just right. */
export class velto_kfw_level201 extends ClassicLevel {
  pictures = [part(velto_kfw_TouchDragger, 'btn1'), part(velto_kfw_TouchDragger, 'btn2')];
  water = part(Sprite, 'water2');
  warmWater: Look = '';
  mouthNode = node();
  tipNode = node();
  tipText = part(Label, 'tip/text');
  wrongNode = nodes('wrong');
  /** He is drinking, or the cups are being poured together. */
  private busy = false;
  private mixed = false;

  override onLoad(): void {
    const [hot, cold] = this.pictures;
    homing(this, hot, 0.3, () => this.busy || this.drunk(hot) || this.pour(hot, cold));
    homing(this, cold, 0.3, () => this.busy || this.drunk(cold));
  }

  private drunk(cup: Cup): boolean {
    if (!cup.node.active || !parentBox(cup.node).touches(parentBox(this.mouthNode))) return false;
    const { x, y } = this.mouthNode;
    const right = this.mixed;
    this.busy = true;
    for (const one of this.pictures) one.stopMove();
    cup.node.run(moveTo(0.3, x, y - 88));
    if (right) this.tipText.string = '这杯水好好喝啊';
    else if (cup !== this.pictures[0]) this.tipText.string = '这杯水太冷，喝不下';
    flash(this.tipNode, 1);
    this.after(1.4, () => (right ? this.solve() : this.refuse()));
    return true;
  }

  private pour(hot: Cup, cold: Cup): boolean {
    if (this.mixed || !parentBox(hot.node).touches(parentBox(cold.node))) return false;
    this.busy = true;
    for (const one of this.pictures) one.stopMove();
    hot.node.run(
      sequence(
        moveTo(0.6, cold.node.x, cold.node.y + 22),
        delay(0.3),
        call(() => {
          hot.node.active = false;
          this.water.look = this.warmWater;
          this.mixed = true;
          this.busy = false;
          cold.canMove = true;
        }),
      ),
    );
    return true;
  }

  private refuse(): void {
    this.crossOut(this.wrongNode[0], { after: () => bus.emit('game_initLevel') });
  }
}
