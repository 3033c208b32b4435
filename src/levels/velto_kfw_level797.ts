import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const net = [
  [-95, 20],
  [-60, -130],
  [60, -130],
  [95, 20],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把篮球架装好。',
    hint: '进没进，看什么？',
    answer: '在篮筐下面，画一个往下收口的球网。',
    praise: '空心入网，唰！',
  },
  {
    scene: [
      thing('board', [0, 170], { draw: 'box', radius: 14 }, [440, 290]),
      thing('square', [0, 130], { draw: 'box', fill: null, stroke: '#e63946', line: 8, radius: 6 }, [170, 130]),
      thing('hoop', [0, 25], { draw: 'circle', fill: null, stroke: '#ff8a1f', line: 14 }, [220, 50]),
      thing('ball', [230, -260], 'basketball', 160),
    ],
    ways: [net],
    done: [
      trace('newNet', net, { line: 7 }),
      ...[-50, 0, 50].map((x, i) =>
        trace(
          `string${i}`,
          [
            [x, 5],
            [x * 0.6, -130],
          ],
          { line: 5 },
        ),
      ),
      trace(
        'row1',
        [
          [-85, -30],
          [85, -30],
        ],
        { line: 5 },
      ),
      trace(
        'row2',
        [
          [-72, -80],
          [72, -80],
        ],
        { line: 5 },
      ),
    ],
  },
);
