import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const crown = [
  [-120, 160],
  [-140, 290],
  [-60, 220],
  [0, 320],
  [60, 220],
  [140, 290],
  [120, 160],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '国王丢了什么？',
    hint: '没它，没人认得他是国王。',
    answer: '在国王头上画一顶尖尖的王冠。',
    praise: '陛下说了，今晚加鸡腿。',
  },
  {
    scene: [
      thing(
        'robe',
        [0, -260],
        { draw: 'path', d: 'M20 2 L80 2 L100 80 L0 80Z', view: [100, 80], fill: '#e63946' },
        [380, 240],
      ),
      thing('fur', [0, -150], { draw: 'box', radius: 30 }, [260, 70]),
      thing('king', [0, 20], 'old-man', 300),
    ],
    ways: [crown],
    done: [
      trace('newCrown', crown, { fill: YELLOW }),
      ...[-70, 0, 70].map((x, i) =>
        thing(`jewel${i}`, [x, 190], { draw: 'circle', fill: ['#e63946', '#9bdcff', '#57c27d'][i], line: 3 }, 32),
      ),
    ],
  },
);
