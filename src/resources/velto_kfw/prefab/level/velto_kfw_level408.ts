/*
 * Sets a mouse, a foot above and a stamp key; the answer presses slightly early.
 */
import { key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level408 } from '../../../../levels/velto_kfw_level408.ts';

/**
 * The mouse stands on the floor: its lower edge, -165 - 70, equals the floor's top, -265 + 30 =
 * -235.
 */
export default level(
  velto_kfw_level408,
  {
    ask: '踩老鼠。',
    hint: '等它到了脚下，就晚了。',
    answer: '老鼠快要跑到脚下的时候点“踩”，提前一点点。',
    praise: '猫：那我这份工作还要不要了？',
  },
  [
    thing('floor', [0, -265], { draw: 'box', fill: '#d9a066', radius: 6 }, [1400, 60]),
    thing('mouse', [-200, -165], 'mouse', 140),
    thing('foot', [0, 190], 'foot', 250),
    key('footBtn', [0, -370], '踩', tap('footAnimation'), [240, 104], YELLOW),
  ],
);
