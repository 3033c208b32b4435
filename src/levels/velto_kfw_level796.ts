import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const torch = [
  [55, 90],
  [110, 200],
  [125, 320],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮忙建好这座有名的雕像。',
    hint: '她右手举着什么？',
    answer: '从肩膀往右上方，画一条高高举起的手臂。',
    praise: '举了一百多年，手不酸吗？',
  },
  {
    scene: [
      thing('base', [0, -320], { draw: 'box', fill: '#d8c4a0', radius: 8 }, [330, 130]),
      trace(
        'gown',
        [
          [-70, 80],
          [-110, -255],
          [110, -255],
          [70, 80],
        ],
        { fill: '#7fc8a9' },
      ),
      trace(
        'fold1',
        [
          [-20, 40],
          [-45, -230],
        ],
        { line: 4 },
      ),
      trace(
        'fold2',
        [
          [25, 40],
          [45, -230],
        ],
        { line: 4 },
      ),
      trace(
        'rays',
        [
          [-75, 190],
          [-95, 265],
          [-45, 230],
          [-25, 290],
          [0, 235],
          [25, 290],
          [45, 230],
          [95, 265],
          [75, 190],
        ],
        { fill: '#7fc8a9' },
      ),
      thing('head', [0, 145], { draw: 'circle', fill: '#7fc8a9' }, [130, 150]),
      thing('eye1', [-24, 155], { draw: 'circle', fill: '#3b2f2f' }, 14),
      thing('eye2', [24, 155], { draw: 'circle', fill: '#3b2f2f' }, 14),
      thing('book', [-105, 0], { draw: 'box', fill: '#6ab393', radius: 6 }, [70, 110], { rotation: -14 }),
    ],
    ways: [torch],
    done: [trace('arm', torch, { stroke: '#7fc8a9', line: 40 }), thing('fire', [128, 350], 'fire', 110)],
    tip: true,
  },
);
