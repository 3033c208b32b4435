import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const edge = [
  [0, -90],
  [0, 320],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '我的剑刃呢？',
    hint: '剑柄朝下，剑刃朝哪？',
    answer: '从剑柄往上，画一条长长的剑刃。',
    praise: '十年磨一剑，你只用了一笔。',
  },
  {
    scene: [
      thing('grip', [0, -210], { draw: 'box', fill: '#8b5a2b', radius: 14 }, [50, 170]),
      thing('guard', [0, -115], { draw: 'box', fill: YELLOW, radius: 14 }, [230, 44]),
      thing('knob', [0, -310], { draw: 'circle', fill: YELLOW }, 66),
    ],
    ways: [edge],
    done: [
      trace(
        'blade',
        [
          [-32, -92],
          [-32, 250],
          [0, 330],
          [32, 250],
          [32, -92],
        ],
        { fill: '#dfe7ee' },
      ),
      trace(
        'ridge',
        [
          [0, -80],
          [0, 270],
        ],
        { line: 5 },
      ),
    ],
  },
);
