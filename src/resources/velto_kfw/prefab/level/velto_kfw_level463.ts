import { group, hidden, level, rows, thing } from '../../../../levels/forms/scene.ts';
import { BACK } from '../../../../levels/sets/pairs.ts';
import { velto_kfw_level463 } from '../../../../levels/velto_kfw_level463.ts';

export default level(
  velto_kfw_level463,
  {
    ask: '盖住所有的牌。',
    hint: '九张牌凑不成对，换个盖法。',
    answer: '把手机屏幕朝下扣在桌上，九张牌就全盖住了。',
    praise: '手机：我脸着地了，你满意了？',
  },
  [
    group(
      'layout',
      [0, 0],
      rows(9, 3, [190, 190], 40).map((at, i) => thing(`card${i + 1}`, at, BACK, 150)),
    ),
    hidden(thing('select', [0, 0], { draw: 'box', fill: null, stroke: '#e76f51', line: 12 }, 166)),
  ],
);
