import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const helmet = arc([0, 130], [150, 140], 180, 0);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '骑车出门，装备备齐了吗？',
    hint: '头很重要。',
    answer: '在他头顶画一个圆圆的头盔。',
    praise: '安全第一，帅气也第一。',
  },
  {
    scene: [thing('bike', [0, -250], 'bicycle', 300), thing('boy', [0, 60], 'boy', 280)],
    ways: [helmet],
    done: [
      trace('newHelmet', helmet, { fill: '#ff8a1f' }),
      ...[-60, 0, 60].map((x, i) =>
        thing(`vent${i}`, [x, 200], { draw: 'box', fill: '#3b2f2f', radius: 10 }, [20, 70]),
      ),
    ],
  },
);
