import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const nose = [
  [-5, 165],
  [95, 145],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '雪人堆好了，好像还缺点什么？',
    hint: '看它的脸。',
    answer: '在脸中间画一个胡萝卜鼻子。',
    praise: '雪人：终于能闻到春天了……等等。',
  },
  {
    scene: [
      thing('ground', [0, -350], { draw: 'waves', fill: '#e3f2fb', height: 10 }, [760, 180]),
      thing('body', [0, -130], { draw: 'circle' }, 330),
      thing('head', [0, 150], { draw: 'circle' }, 240),
      thing('eye1', [-45, 195], { draw: 'circle', fill: '#3b2f2f' }, 24),
      thing('eye2', [45, 195], { draw: 'circle', fill: '#3b2f2f' }, 24),
      trace('mouth', arc([0, 115], [50, 30], 210, 330)),
      thing('scarf', [0, 35], { draw: 'box', fill: '#e63946', radius: 20 }, [220, 44]),
    ],
    ways: [nose],
    done: [
      trace(
        'carrot',
        [
          [-5, 185],
          [110, 143],
          [-5, 145],
        ],
        { fill: '#ff8a1f', line: 6 },
      ),
    ],
  },
);
