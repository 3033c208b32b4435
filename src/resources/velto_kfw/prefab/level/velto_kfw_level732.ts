import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level732 } from '../../../../levels/velto_kfw_level732.ts';

export default dropLevel(
  velto_kfw_level732,
  {
    ask: '小鸡在哪儿？',
    hint: '鸡妈妈不在画面里。',
    answer: '两指捏合把画面缩小，把母鸡拖到蛋上，小鸡就孵出来了。',
    praise: '叽叽！它第一眼看见的是你。',
  },
  ['item1', 'item2', 'item3', 'item4', 'item5'],
  [
    {
      name: 'view',
      at: [0, -30],
      size: [750, 860],
      z: -1,
      children: [
        thing('item4', [0, 0], { draw: 'box', fill: '#d8f3dc', radius: 30 }, [1500, 1500]),
        thing('tree', [-560, 240], 'deciduous-tree', 420),
        thing('barn', [500, 380], 'house', 360),
        thing('item3', [-180, 170], 'basket', 170),
        thing('item2', [200, 190], 'ear-of-corn', 150),
        thing('nest', [0, -170], { draw: 'circle', fill: '#d9a066' }, [330, 110]),
        thing('item5', [0, -90], 'egg', 200),
        thing('chick', [60, -60], 'hatching-chick', 190, { scale: 0 }),
        thing('item1', [590, -150], 'own/hen', 330),
      ],
    },
  ],
  { askY: 468 },
);
