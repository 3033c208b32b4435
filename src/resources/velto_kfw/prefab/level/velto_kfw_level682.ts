/*
 * Shows a counter starting at 0 with a minus and a plus key; the wanted 6 is a 9 read with the
 * phone upside down.
 */
import { BLUE, key, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level682 } from '../../../../levels/velto_kfw_level682.ts';

/**
 * Both keys name the same handler and differ in the argument, -1 or 1.
 */
export default level(
  velto_kfw_level682,
  {
    ask: '怎么得出6？',
    hint: '6躲着你，换个角度找它。',
    answer: '数到9，再把手机倒过来拿。',
    praise: '六六大顺，倒着也顺。',
  },
  [
    thing('item1', [0, 130], { draw: 'box' }, [320, 320], {
      click: tap('clickMusic'),
      children: [text('number', [0, 0], '0', 220)],
    }),
    key('btn3', [-150, -170], '－', tap('clickBtn', -1), [200, 130], BLUE),
    key('btn4', [150, -170], '＋', tap('clickBtn', 1), [200, 130], BLUE),
  ],
);
