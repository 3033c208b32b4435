import { node } from '../engine/bindings.ts';
import { ground, level, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** Depth has potential. */
export class velto_kfw_level290 extends TouchLevel {
  redString = node();
  people = [node('girl'), node('man1'), node('man2')];

  override onLoad(): void {
    this.redString.opacity = 0;
    this.redString.on('touch-end', () => {
      if (!this.only1) return;
      this.redString.opacity = 255;
      this.playRightAction();
    });
    this.decoys(...this.people);
  }
}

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
    ground('lake', -490, { draw: 'waves', fill: ['#9bdcff', '#2f78bd'], height: 12 }, 1020),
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
