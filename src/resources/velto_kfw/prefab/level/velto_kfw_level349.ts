/*
 * Shows four pilots who start with dizzy faces, for a puzzle in which shaking the phone reveals
 * the real one.
 */
import { group, level, rows, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level349 } from '../../../../levels/velto_kfw_level349.ts';

/**
 * The dizzy groups share one name, so reach them through their own pilot.
 */
export default level(
  velto_kfw_level349,
  {
    ask: '谁是真的飞行员？',
    hint: '飞行员最不怕什么？',
    answer: '摇晃手机，头不晕的那位就是真飞行员。',
    praise: '另外三位请回经济舱，塑料袋在座位后面。',
  },
  rows(4, 2, [330, 300], -10).map((at, i) =>
    thing(`pilot${i + 1}`, at, 'pilot', 250, {
      children: [
        group(
          'dizzy',
          [0, 0],
          [thing('face', [0, -6], 'face-with-spiral-eyes', 132), thing('stars', [95, 95], 'dizzy', 80)],
        ),
      ],
    }),
  ),
);
