import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const bar = [
  [60, -20],
  [290, -20],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '和高手的跨栏比赛就要开始了。',
    hint: '跨栏跨栏，栏呢？',
    answer: '在两根立柱上面，画一条横杆。',
    praise: '起跑！他跨的不是栏，是风。',
  },
  {
    scene: [
      thing('track', [0, -290], { draw: 'box', fill: '#e88d67', radius: 8 }, [760, 180]),
      trace(
        'lane',
        [
          [-370, -290],
          [370, -290],
        ],
        { stroke: '#fff', line: 7 },
      ),
      trace(
        'post1',
        [
          [75, -30],
          [75, -215],
        ],
        { line: 16 },
      ),
      trace(
        'post2',
        [
          [275, -30],
          [275, -215],
        ],
        { line: 16 },
      ),
      thing('man', [-190, -80], 'man-running-facing-right', 270),
    ],
    ways: [bar],
    done: [
      thing('newBar', [175, -20], { draw: 'box', radius: 8 }, [270, 50]),
      ...[-80, 0, 80].map((x, i) =>
        thing(`stripe${i}`, [175 + x, -20], { draw: 'box', fill: '#e63946', radius: 2, line: 3 }, [40, 44]),
      ),
    ],
  },
);
