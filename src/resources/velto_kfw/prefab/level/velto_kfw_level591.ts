/*
 * Offers a counter button as a decoy while the trophy itself is what must be broken, with three
 * knocks.
 */
import { key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level591 } from '../../../../levels/velto_kfw_level591.ts';

/**
 * The trophy reports to hitBtn and the button to clickBtn, which keeps the two kinds of tap apart.
 */
export default level(
  velto_kfw_level591,
  {
    ask: '打破世界纪录！',
    hint: '世界纪录就在眼前。',
    answer: '别点按钮了，敲三下奖杯，真的把它“打破”。',
    praise: '裁判：我说的打破不是这个意思！',
  },
  [
    thing('item2', [0, 120], 'trophy', 360, { click: tap('hitBtn', 1) }),
    text('plate', [0, -95], '世界纪录', 46),
    text('count', [0, -190], '0', 80),
    key('item6', [0, -310], '点击', tap('clickBtn'), [260, 110], YELLOW),
  ],
);
