import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const sausage = [
  [-230, -30],
  [-110, 5],
  [0, 12],
  [110, 5],
  [230, -30],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '老板，热狗一份！',
    hint: '热狗热狗，肠在哪？',
    answer: '在面包中间，横着画一根香肠。',
    praise: '肠胃满足，肠也满足。',
  },
  {
    scene: [
      thing('customer', [-230, 270], 'boy', 180),
      thing('back', [0, 10], { draw: 'box', fill: '#e8a95b', radius: 50 }, [440, 110]),
      thing('front', [0, -75], { draw: 'box', fill: '#f0b562', radius: 50 }, [460, 110]),
    ],
    ways: [sausage],
    done: [
      trace('newSausage', sausage, { stroke: '#b5453a', line: 56, round: true }),
      trace(
        'mustard',
        [
          [-180, 0],
          [-120, 25],
          [-60, 0],
          [0, 28],
          [60, 0],
          [120, 25],
          [180, 0],
        ],
        { stroke: YELLOW, line: 10, round: true },
      ),
    ],
  },
);
