import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level290 } from '../../../../levels/velto_kfw_level290.ts';

export default level(
  velto_kfw_level290,
  {
    ask: '这里谁最有潜力？',
    hint: '潜力，潜力，先得潜。',
    answer: '水里在冒泡！点一下，潜在水底的那位，才最有潜力。',
    praise: '潜水员：咕噜咕噜！（谢谢夸奖）',
  },
  [
    thing('girl', [-230, 180], 'student-light', 210),
    thing('man1', [0, 180], 'man-lifting-weights-light', 210),
    thing('man2', [230, 180], 'man-office-worker-light', 210),
    thing('lake', [0, -190], { draw: 'waves', fill: ['#9bdcff', '#3f8fd0'], height: 12 }, [760, 420]),
    ...[
      [136, -84, 40],
      [166, -38, 28],
      [146, 0, 18],
    ].map(([x, y, size], i) =>
      thing(`bubble${i}`, [x, y], { draw: 'circle', fill: 'rgba(255, 255, 255, 0.6)', line: 3 }, size),
    ),
    thing(
      'redString',
      [110, -190],
      {
        draw: 'layers',
        layers: [
          { look: 'diving-mask', size: [150, 150] },
          { look: { draw: 'ring' }, size: [230, 230] },
        ],
      },
      240,
    ),
  ],
  { tick: [-110, -190] },
);
