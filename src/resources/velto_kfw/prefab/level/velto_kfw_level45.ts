import { node } from '../../../../engine/bindings.ts';
import { draggable, level, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level45 } from '../../../../levels/velto_kfw_level45.ts';

export default level(
  velto_kfw_level45,
  {
    ask: [word('title', '把这里的东西全收进箱子。', draggable)],
    hint: '全部！一个字也别剩。',
    answer: '苹果、盘子、蜗牛、叶子，最后连题目也拖进箱子。',
    praise: '收拾得真干净，题目都没了。',
  },
  [
    thing('box', [0, -230], 'own/box-open', 340),
    thing('apple', [-230, 260], 'red-apple', 150, draggable),
    thing('plate', [220, 270], 'fork-and-knife-with-plate', 170, draggable),
    thing('snail', [-200, 60], 'snail', 150, draggable),
    thing('leaf', [210, 70], 'maple-leaf', 150, draggable),
  ],
  { bind: { itemNode: ['apple', 'plate', 'snail', 'leaf', 'title'].map((name) => node(name)) } },
);
