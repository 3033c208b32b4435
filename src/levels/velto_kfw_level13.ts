import { node, part } from '../engine/bindings.ts';
import { RED } from '../engine/look/shapes.ts';
import { isOn } from '../engine/seen.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { DragLevel, homing } from './forms/drag.ts';
import { decoy, draggable, level, tap, thing, word } from './forms/scene.ts';

/** The words of the sign belong into its ring. */
export class velto_kfw_level13 extends DragLevel {
  textNode = node('textBtn');
  ring = node('redCircle');
  car = part(velto_kfw_TouchDragger, 'car');

  override onLoad(): void {
    super.onLoad();
    homing(this, this.car, 0.2, () => false);
  }

  protected right(): boolean {
    return isOn(this.textNode, this.ring);
  }

  protected override solve(): void {
    this.only1 = false;
    this.textNode.position = this.ring.position;
    this.playRightAction();
  }
}

export default level(
  velto_kfw_level13,
  {
    ask: ['请立一块', word('textBtn', '禁止停车', draggable), '的牌子。'],
    hint: '题目里的字可以搬家。',
    answer: '把题目里的“禁止停车”四个字，拖进红圈里。',
    praise: '牌子立好了，司机的脸绿了。',
  },
  [
    thing('pole', [-150, -130], { draw: 'box', radius: 4, fill: '#b8b0c8' }, [34, 400]),
    ...decoy('redCircle', [-150, 130], { draw: 'circle', stroke: RED, line: 26 }, 270),
    thing('car', [170, -200], 'automobile', 320, { ...draggable, click: tap('playFalseAction') }),
  ],
  { tick: [160, 110] },
);
