/*
 * Builds a faint blackboard on dropLevel, which the answer brings out by rubbing the wall with an
 * eraser.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level423 } from '../../../../levels/velto_kfw_level423.ts';

/**
 * item1, the board, starts at opacity 5, so it is drawn in full but hardly visible. The teacher
 * goes in a separate array from the board and eraser. The eraser's two layers overlap, from 20 -
 * 28 = -8 to -24 + 25 = 1, so no gap shows.
 */
export default dropLevel(
  velto_kfw_level423,
  {
    ask: '找出黑板。',
    hint: '拿着板擦，在墙上多擦擦。',
    answer: '拿起板擦，在墙中间来回擦，黑板就慢慢露出来了。',
    praise: '值日生：我就说我擦过了吧。',
  },
  [
    thing(
      'item1',
      [0, 130],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#2f6b4f', stroke: '#a8743f', line: 18, radius: 10 }, size: [560, 340] },
          { look: { draw: 'text', lines: ['好好学习', '天天向上'], size: 64, color: '#fff' }, size: [500, 220] },
        ],
      },
      [560, 340],
      { opacity: 5 },
    ),
    thing(
      'item2',
      [220, -300],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#5d6070', radius: 6 }, size: [170, 50], at: [0, -24] },
          { look: { draw: 'box', fill: '#d9a066', radius: 10 }, size: [170, 56], at: [0, 20] },
        ],
      },
      [170, 120],
    ),
  ],
  [thing('teacher', [-230, -290], 'nerd-face', 170)],
);
