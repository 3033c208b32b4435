/*
 * Lines up five people holding numbered tickets in front of a shop, for a puzzle about queueing by
 * number. Each person is a node whose picture, ticket and number are children, so a drag moves
 * them together.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level487 } from '../../../../levels/velto_kfw_level487.ts';

/**
 * Picture and ticket number, from left to right. The numbers are out of order, and 0 is the
 * lowest, so the girl goes first and the boy second.
 */
const people = [
  ['boy', 1],
  ['girl', 0],
  ['man', 5],
  ['old-woman', 3],
  ['woman', 2],
] as const;

/**
 * Columns are 128 apart and 116 wide, leaving 12 between neighbours: item1 stands at -300 and
 * item5 at -300 + 4 * 128 = 212.
 */
export default dropLevel(
  velto_kfw_level487,
  {
    ask: '好饿，帮忙排队！',
    hint: '谁的号小，谁先吃。',
    answer: '按号排队：0 号站到窗口前，1 号跟在后面。',
    praise: '0 号：原来我不是备胎，是第一。',
  },
  people.map(([look, ticket], i) => ({
    name: `item${i + 1}`,
    at: [-300 + i * 128, -140],
    size: [116, 190],
    children: [
      thing('pic', [0, 30], look, 120),
      thing('ticket', [0, -62], { draw: 'box', fill: YELLOW, radius: 10 }, [86, 54]),
      text('number', [0, -62], `${ticket}号`, 34),
    ],
  })),
  [
    thing('shop', [240, 190], 'convenience-store', 250),
    thing('food', [40, 170], 'poultry-leg', 120),
    thing('arrow', [300, 10], 'up-arrow', 70),
    thing('floor', [0, -250], { draw: 'path', view: [1420, 20], d: 'M10 10H1410', fill: null, line: 6 }, [1420, 20]),
  ],
);
