/*
 * Asks which of six things is farthest from the word for "us" in the question, then has lines
 * ready to show the distances.
 */
import { ORANGE } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { cards, hidden, optionLevel, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level6 } from '../../../../levels/velto_kfw_level6.ts';

/**
 * Lines start at the origin with opacity 0 as well as hidden, so showing the node alone does not
 * make it visible.
 */
const line = (i: number): NodeData =>
  hidden(thing(`line${i}`, [0, 0], { draw: 'box', radius: 4, fill: ORANGE, stroke: null }, [300, 8], { opacity: 0 }));

/**
 * Button, card value and line share the numbers 1 to 6.
 */
export default optionLevel(
  velto_kfw_level6,
  {
    ask: ['哪样东西离', word('us', '我们'), '最远？'],
    hint: '“我们”在哪儿？',
    answer: '从题目里的“我们”量起，右下角的苹果离得最远。',
    praise: '天涯海角，不过一拃。',
  },
  [
    ...cards(2, [
      ['btn1', 'sun', 1],
      ['btn2', 'full-moon', 2],
      ['btn3', 'rocket', 3],
      ['btn4', 'ringed-planet', 4],
      ['btn5', 'glowing-star', 5],
      ['btn6', 'red-apple', 6],
    ]),
    hidden(thing('line0', [0, 0], { draw: 'ring' }, [112, 84], { opacity: 0 })),
    ...[1, 2, 3, 4, 5, 6].map(line),
  ],
  { tick: [185, -230] },
);
