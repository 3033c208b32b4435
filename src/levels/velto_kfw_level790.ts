import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const bowl = arc([0, -60], [210, 160], 180, 360);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '给鸟蛋搭个窝。',
    hint: '窝要能兜住蛋。',
    answer: '在蛋下面画一道弯弯的弧。',
    praise: '三室一厅，朝南，带阳台。',
  },
  {
    scene: [
      trace(
        'branch',
        [
          [-360, -260],
          [0, -235],
          [360, -270],
        ],
        { stroke: '#8b5a2b', line: 30 },
      ),
      ...[-90, 0, 90].map((x, i) => thing(`egg${i}`, [x, -50], 'egg', 150)),
      thing('bird', [230, 200], 'bird', 150),
    ],
    ways: [bowl],
    done: [
      trace('nest', bowl, { fill: '#b5835a' }),
      ...[0, 1, 2].map((i) =>
        trace(
          `straw${i}`,
          [
            [-150 + i * 30, -110 - i * 30],
            [150 - i * 30, -105 - i * 30],
          ],
          { stroke: '#8b5a2b', line: 6 },
        ),
      ),
    ],
  },
);
