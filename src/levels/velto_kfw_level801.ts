import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const hair = [
  [-150, 60],
  [-215, 150],
  [-150, 190],
  [-160, 290],
  [-60, 270],
  [0, 340],
  [60, 270],
  [160, 290],
  [150, 190],
  [215, 150],
  [150, 60],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '你好，我是一位著名的科学家。',
    hint: '他的发型比公式还有名。',
    answer: '绕着他的头，画一圈乱蓬蓬的头发。',
    praise: '理发师的收入，与他相对论。',
  },
  {
    scene: [
      thing('face', [0, 60], { draw: 'circle', fill: '#ffd9b0' }, [290, 320]),
      ...[-55, 55].flatMap((x, i) => [
        thing(`eye${i}`, [x, 90], { draw: 'circle', fill: '#3b2f2f' }, 26),
        thing(`brow${i}`, [x, 130], { draw: 'box', fill: '#e8e8e8', radius: 10, line: 3 }, [76, 20], {
          rotation: x / 5,
        }),
      ]),
      thing(
        'moustache',
        [0, 5],
        {
          draw: 'path',
          d: 'M50 10 Q30 0 5 34 Q35 40 50 26 Q65 40 95 34 Q70 0 50 10Z',
          view: [100, 42],
          fill: '#e8e8e8',
        },
        [170, 70],
      ),
      thing('board', [0, -260], { draw: 'box', fill: '#2a5d4e', radius: 14 }, [420, 130]),
      thing('formula', [0, -260], { draw: 'text', lines: ['一杯＝茶²'], size: 60, color: '#fff' }, [420, 130]),
    ],
    ways: [hair],
    done: [trace('newHair', [...hair, [110, 130], [0, 190], [-110, 130]], { fill: '#f1f1f1', round: true })],
  },
);
