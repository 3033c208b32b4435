/*
 * Writes 1.5 × 2 = 30 with the decimal point as a separate node, so rubbing it out leaves 15 × 2 =
 * 30.
 */
import { level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level490 } from '../../../../levels/velto_kfw_level490.ts';

/**
 * The 1 and the rest are separate texts, leaving room between them for the point at x -222.
 */
export default level(
  velto_kfw_level490,
  {
    ask: '让等式成立。',
    hint: '小数点，擦得掉吗？',
    answer: '用手指来回擦掉小数点，15 × 2 = 30。',
    praise: '橡皮擦在手，数学我有。',
  },
  [
    text('one', [-262, 60], '1', 104),
    text('rest', [40, 60], '5 × 2 = 30', 104),
    // A fingertip has to find it.
    thing(
      'point',
      [-222, 26],
      { draw: 'layers', layers: [{ look: { draw: 'circle', fill: '#3b2f2f', stroke: null }, size: [26, 26] }] },
      110,
    ),
  ],
);
