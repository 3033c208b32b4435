import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const tub = [
  [-240, -20],
  [-220, -210],
  [-120, -260],
  [120, -260],
  [220, -210],
  [240, -20],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '该洗澡了。',
    hint: '水往哪儿放？',
    answer: '在小鸭和泡泡下面，画一个大大的浴缸。',
    praise: '洗香香，喷香香。',
  },
  {
    scene: [
      thing('shower', [220, 250], 'shower', 170),
      thing('boy', [-40, 70], 'boy', 190),
      thing('duck', [130, -10], 'own/rubber-duck', 110),
      ...[-170, -90, 60].map((x, i) =>
        thing(`bubble${i}`, [x, -30 - i * 8], { draw: 'circle', fill: '#e8f6ff', line: 3 }, 70 - i * 8),
      ),
    ],
    ways: [tub],
    done: [
      trace('newTub', tub, { fill: '#fff', round: false }),
      thing('edge', [0, -20], { draw: 'box', radius: 16 }, [530, 36]),
    ],
  },
);
