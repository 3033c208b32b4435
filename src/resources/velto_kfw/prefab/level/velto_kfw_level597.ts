/*
 * Shows a warlord by a river whose face has to be rubbed off before the boat will take him home.
 */
import { node } from '../../../../engine/bindings.ts';
import { group, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level597 } from '../../../../levels/velto_kfw_level597.ts';

/**
 * The face is a child of the body, at the same centre and size, so it stays aligned when item1
 * moves and can be changed without touching the body.
 */
export default level(
  velto_kfw_level597,
  {
    ask: '辜负了大家的霸王，\n要回江东老家！',
    hint: '他哪有脸见江东父老？',
    answer: '“无颜见江东父老”：把他的脸擦掉，就能回去了。',
    praise: '脸可以不要，家不能不回。',
  },
  [
    thing('river', [0, -350], { draw: 'waves', fill: '#9bdcff', height: 12 }, [1400, 170]),
    thing('bank', [-480, -310], { draw: 'waves', fill: '#cdeecb', height: 6 }, [1000, 250]),
    group(
      'item1',
      [-130, -5],
      [thing('597-2', [0, 0], 'own/warlord', 400, { children: [thing('597-1', [0, 0], 'own/warlord-face', 400)] })],
      { size: [400, 400] },
    ),
    thing('item2', [230, -235], 'canoe', 220, { click: tap('onBtn', 1) }),
  ],
  { bind: { bagArray: [node('item1')] } },
);
