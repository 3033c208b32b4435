import { BLUE, thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const arm = [
  [20, 0],
  [130, 190],
  [270, 110],
  [290, -140],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮挖掘机开工。',
    hint: '没胳膊怎么挖？',
    answer: '从驾驶室往右上画，再弯下来到地面。',
    praise: '挖掘机技术，看来你是最强的。',
  },
  {
    scene: [
      thing('cab', [-130, 20], { draw: 'box', fill: YELLOW, radius: 20 }, [220, 220]),
      thing('window', [-90, 50], { draw: 'box', fill: BLUE, radius: 10 }, [110, 110]),
      thing('body', [-90, -110], { draw: 'box', fill: YELLOW, radius: 16 }, [330, 80]),
      thing('track', [-90, -205], { draw: 'box', fill: '#4a4e69', radius: 50 }, [380, 110]),
      ...[-220, -130, -40, 50].map((x, i) => thing(`wheel${i}`, [x, -205], { draw: 'circle' }, 60)),
      thing('soil', [270, -290], { draw: 'circle', fill: '#b5835a' }, [220, 120]),
    ],
    ways: [arm],
    done: [
      trace('newArm', arm, { stroke: '#e8a020', line: 34 }),
      trace(
        'bucket',
        [
          [240, -120],
          [340, -130],
          [320, -215],
          [255, -200],
        ],
        { fill: '#8a8a8a' },
      ),
    ],
    tip: true,
  },
);
