import { CREAM, thing, YELLOW } from './forms/scene.ts';
import { drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const lid = [
  [-105, 150],
  [105, 150],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '祖传手工果酱，三代人的味道！',
    hint: '没盖子，苍蝇先尝了。',
    answer: '在罐口画一条横线，盖上盖子。',
    praise: '三代人的味道，一盖子锁住。',
  },
  {
    scene: [
      thing('jar', [0, -60], { draw: 'box', fill: '#e5484d', radius: 50 }, [300, 340]),
      thing('neck', [0, 118], { draw: 'box', fill: '#fff', radius: 8 }, [210, 30]),
      thing('label', [0, -70], { draw: 'box', fill: CREAM, radius: 12 }, [220, 130]),
      thing('berry', [0, -70], 'strawberry', 100),
      thing('fly', [190, 230], 'fly', 70),
    ],
    ways: [lid],
    done: [thing('newLid', [0, 152], { draw: 'box', fill: YELLOW, radius: 14 }, [250, 56])],
  },
);
