/*
 * Hides a diamond under a man's hat, with an empty gift beside him.
 */
import { node } from '../../../../engine/bindings.ts';
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level694 } from '../../../../levels/velto_kfw_level694.ts';

/**
 * List order decides what covers what: man, diamond, hidden ring, then the hat, which spans y =
 * -35 to 155 and so covers the diamond fully. The bagArray order is different: hat, gift, man.
 */
export default level(
  velto_kfw_level694,
  {
    ask: '请问钻石藏在哪里？',
    hint: '他为什么在屋里戴帽子？',
    answer: '礼物是空的。掀开帽子，钻石就在他头顶上。',
    praise: '原来这叫“顶级”珠宝。',
  },
  [
    thing('item3', [-200, -150], 'man-office-worker', 330),
    thing('diamond', [-200, 10], 'gem-stone', 90, { click: tap('onBtn', 9) }),
    { ...thing('redCricle', [-200, 10], { draw: 'ring' }, 150), hidden: true },
    thing('item1', [-200, 60], 'top-hat', 190),
    thing('item2', [190, -215], 'wrapped-gift', 170),
  ],
  { bind: { bagArray: ['item1', 'item2', 'item3'].map((name) => node(name)) } },
);
