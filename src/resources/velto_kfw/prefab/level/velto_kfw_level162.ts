/*
 * Turns the car level into a magic trick: byHand is set because the player lifts the car over the
 * stone instead of driving it.
 */
import { thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level162 } from '../../../../levels/velto_kfw_level162.ts';

export default carLevel(
  velto_kfw_level162,
  {
    ask: '你是魔术师，请把车开到停车牌。',
    hint: '魔术师从不走寻常路。',
    answer: '用手指把车拎起来，从石头上方飞过去，放到停车牌上。',
    praise: '交警看完，默默鼓起了掌。',
  },
  [thing('hat', [-250, 190], 'top-hat', 160), thing('wand', [-110, 210], 'magic-wand', 130)],
  { byHand: true, stop: 235 },
);
