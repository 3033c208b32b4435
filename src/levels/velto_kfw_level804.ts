import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const rotor = [
  [-230, 215],
  [230, 215],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '直升机飞不起来，怎么办？',
    hint: '头顶那个会转的呢？',
    answer: '在直升机顶上，画一条长长的螺旋桨。',
    praise: '突突突突，发型没了。',
  },
  {
    scene: [
      trace(
        'tail',
        [
          [110, 40],
          [320, 90],
          [320, 60],
          [110, -30],
        ],
        { fill: '#e63946' },
      ),
      thing('tailRotor', [320, 85], { draw: 'circle', fill: null }, 90),
      thing('body', [-20, 20], { draw: 'circle', fill: '#e63946' }, [330, 230]),
      thing('window', [-90, 30], { draw: 'circle', fill: BLUE }, [150, 130]),
      trace(
        'hub',
        [
          [0, 130],
          [0, 210],
        ],
        { line: 16 },
      ),
      trace(
        'skid',
        [
          [-150, -160],
          [130, -160],
        ],
        { line: 14 },
      ),
      trace('leg1', [
        [-90, -90],
        [-100, -155],
      ]),
      trace('leg2', [
        [50, -90],
        [60, -155],
      ]),
    ],
    ways: [rotor],
    done: [thing('newRotor', [0, 215], { draw: 'box', fill: '#5f6f7d', radius: 16 }, [500, 30])],
  },
);
