import type { NodeData } from '../../../../engine/scene-data.ts';
import { BLUE, findLevel, key, tap, thing, word, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level544 } from '../../../../levels/velto_kfw_level544.ts';

const cliff = (name: string, x: number, width: number): NodeData =>
  thing(name, [x, -250], { draw: 'box', fill: ['#9be7c4', '#b5835a', '#b5835a', '#b5835a'], radius: 10 }, [width, 330]);

export default findLevel(
  velto_kfw_level544,
  {
    ask: ['怎么', word('skip', '跳过'), '悬崖？'],
    hint: '广告也可以……',
    answer: '点题目里的“跳过”两个字。',
    praise: '要是广告也这么好跳过就好了。',
  },
  [
    thing('water', [12, -360], { draw: 'waves', fill: BLUE, height: 8 }, [190, 120]),
    cliff('cliff1', -230, 330),
    cliff('cliff2', 240, 300),
    thing('fish', [12, -368], 'fish', 80, { click: tap('clickMusic') }),
    thing('man', [-265, 25], 'man-running-facing-right', 220),
    key('goBtn', [-225, -330], '蓄力', tap('goBtn'), [200, 100], YELLOW),
  ],
  'skip',
);
