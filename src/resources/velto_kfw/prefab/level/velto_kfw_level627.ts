/*
 * Asks for a black sheep among white ones, to be made with a word from the question.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level627 } from '../../../../levels/velto_kfw_level627.ts';

/**
 * All three sheep have the same look, and any of them may take the word.
 */
export default dropLevel(
  velto_kfw_level627,
  {
    ask: [word('black', '黑'), '色的羊在哪里！'],
    hint: '羊没染色，你来染。',
    answer: '把题目里的“黑”字拖到随便哪只羊身上。',
    praise: '羊：洗剪吹就算了，怎么还染黑？',
  },
  [
    'black',
    thing('item2', [-190, 200], 'ewe', 230),
    thing('item5', [180, 30], 'ewe', 230),
    thing('item6', [-150, -220], 'ewe', 230),
  ],
);
