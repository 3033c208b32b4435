/*
 * Poses a sum whose right answer needs the unit word dragged out of the question into a blank.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { answer, text, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level601 } from '../../../../levels/velto_kfw_level601.ts';

/**
 * Both wrong answers pass the value 1.
 */
const wrong = (name: string, y: number, words: string): NodeData =>
  answer(name, [0, y], words, 1, { size: [430, 120] });

/**
 * The string 'unit' must match the word's name in ask. The blank, 90 wide at x 75, sits inside
 * item2's frame, just right of the 30.
 */
export default dropLevel(
  velto_kfw_level601,
  {
    ask: ['老王走30m需要10', word('unit', '秒'), '，那么走90m需要多少分钟？'],
    hint: '数没错，是单位错了。',
    answer: '30 秒。把题目里的“秒”拖到“30”后面的空格里。',
    praise: '走 90 米要 30 分钟的，那是蜗牛。',
  },
  ['unit', thing('gap', [75, 30], { draw: 'box', dash: [9, 8], radius: 10 }, [90, 90])],
  [
    wrong('item1', 190, '30 分钟'),
    thing('item2', [0, 30], { draw: 'box' }, [430, 120]),
    text('item3', [-35, 30], '30', 56),
    wrong('item4', -130, '3 分钟'),
    thing('pic', [0, -310], 'man-walking', 200),
  ],
);
