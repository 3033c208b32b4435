/*
 * Lines up five numbered bulbs and a start button for a game of stopping the light on the fourth.
 */
import { GREEN, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level351 } from '../../../../levels/velto_kfw_level351.ts';

/**
 * Bulbs and numbers use the same x formula, which puts number 4 at -270 + 3 * 135 = 135. Change
 * both together.
 */
export default level(
  velto_kfw_level351,
  {
    ask: '点亮第4个灯泡。',
    hint: '它亮得最短，手要快。',
    answer: '按“开始”，灯跑到第 4 个时马上按“停止”，它只亮一眨眼。',
    praise: '手速惊人，单身多少年了？',
  },
  [
    ...[1, 2, 3, 4, 5].map((n, i) =>
      thing(`bulb${n}`, [-270 + i * 135, 110], { draw: 'picture', name: 'light-bulb', fill: '#c9c2cf' }, 130),
    ),
    ...[1, 2, 3, 4, 5].map((n, i) => text(`number${n}`, [-270 + i * 135, 10], String(n), 44)),
    thing('greenLongBtn', [0, -220], { draw: 'box', fill: GREEN }, [360, 120], {
      children: [text('btnLabel', [0, 0], '开始', 48)],
    }),
  ],
);
