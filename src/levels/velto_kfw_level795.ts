import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const sail = [
  [20, 300],
  [230, -60],
  [20, -60],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮帆船出海。',
    hint: '帆船帆船，帆呢？',
    answer: '靠着桅杆，画一面三角形的帆。',
    praise: '一帆风顺，说的就是你。',
  },
  {
    scene: [
      trace(
        'mast',
        [
          [0, 320],
          [0, -110],
        ],
        { stroke: '#8b5a2b', line: 18 },
      ),
      trace(
        'hull',
        [
          [-230, -110],
          [230, -110],
          [150, -240],
          [-150, -240],
        ],
        { fill: '#d9a066' },
      ),
      thing('sea', [0, -330], { draw: 'waves', fill: BLUE, height: 22 }, [760, 220]),
    ],
    ways: [[...sail, sail[0]]],
    done: [trace('newSail', sail, { fill: '#fff' })],
  },
);
