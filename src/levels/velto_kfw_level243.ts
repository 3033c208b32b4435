import { moveTo, scaleBy, scaleTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** The best gift was for himself. */
export class velto_kfw_level243 extends OneCrossLevel {
  greenBag = part(velto_kfw_TouchDragger, 'greenBag/wig');
  earring1 = node('earring1');
  earring2 = node('earring2');
  protected override readonly pause = 1.5;

  override onLoad(): void {
    homing(this, this.greenBag, 0.2, () => this.worn());
  }

  private worn(): boolean {
    if (!worldBox(this.earring2).touches(worldBox(this.earring1))) return false;
    this.greenBag.stopMove();
    this.greenBag.node.run(moveTo(0.2, 1, 343));
    this.solve();
    return true;
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (this.only1 && !this.btnState[0]) event.target.run(sequence(scaleBy(0.2, 1.2), scaleTo(0.2, 1)));
    super.onBtn(event, data);
  }
}
