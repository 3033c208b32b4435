import { OptionLevel } from './forms/options.ts';
import { BLUE, cards, GREEN, optionLevel, YELLOW } from './forms/scene.ts';

export class velto_kfw_level7 extends OptionLevel {
  rightId = 4;
}

export default optionLevel(
  velto_kfw_level7,
  {
    ask: '哪个图形的边最多？',
    hint: '边可以很短很短。',
    answer: '点圆形。把它当成多边形，边就短得看不见，多得数不完。',
    praise: '阿基米德想收你当徒弟。',
  },
  cards(
    2,
    [
      [
        'btn1',
        {
          draw: 'polygon',
          fill: YELLOW,
          points: [
            [-62, -50],
            [62, -50],
            [0, 60],
          ],
        },
        1,
      ],
      ['btn2', { draw: 'box', fill: GREEN, radius: 2 }, 2],
      [
        'btn3',
        {
          draw: 'polygon',
          fill: BLUE,
          points: [
            [-70, 0],
            [-35, 60],
            [35, 60],
            [70, 0],
            [35, -60],
            [-35, -60],
          ],
        },
        3,
      ],
      ['btn4', { draw: 'circle', fill: '#ffb3a7' }, 4],
    ],
    { pic: 150 },
  ),
);
