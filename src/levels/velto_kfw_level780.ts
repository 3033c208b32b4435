import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const hat = [
  [-65, 215],
  [-65, 330],
  [65, 330],
  [65, 215],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '还差最后一样，雪人就完成了。',
    hint: '头顶有点冷。',
    answer: '在雪人头上画一顶高高的帽子。',
    praise: '戴上礼帽，它就是雪地绅士。',
  },
  {
    scene: [
      thing('ground', [0, -370], { draw: 'waves', fill: '#e3f2fb', height: 10 }, [760, 150]),
      thing('body', [0, -170], { draw: 'circle' }, 310),
      thing('head', [0, 90], { draw: 'circle' }, 230),
      thing('eye1', [-42, 130], { draw: 'circle', fill: '#3b2f2f' }, 24),
      thing('eye2', [42, 130], { draw: 'circle', fill: '#3b2f2f' }, 24),
      trace(
        'nose',
        [
          [-5, 115],
          [100, 80],
          [-5, 75],
        ],
        { fill: '#ff8a1f' },
      ),
      ...[-90, -160, -230].map((y, i) => thing(`button${i}`, [0, y], { draw: 'circle', fill: '#3b2f2f' }, 26)),
    ],
    ways: [hat],
    done: [
      thing('crown', [0, 275], { draw: 'box', fill: '#4a4e69', radius: 8 }, [140, 130]),
      thing('brim', [0, 205], { draw: 'box', fill: '#4a4e69', radius: 14 }, [240, 32]),
      thing('band', [0, 232], { draw: 'box', fill: '#e63946', radius: 4 }, [140, 28]),
    ],
  },
);
