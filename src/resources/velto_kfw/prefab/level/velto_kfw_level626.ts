/*
 * Asks for a cat to be fed, where the cat is a word in the question.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level626 } from '../../../../levels/velto_kfw_level626.ts';

/**
 * The string 'cat' names that word; the dog stands between it and the food.
 */
export default dropLevel(
  velto_kfw_level626,
  {
    ask: [word('cat', '猫'), '饿了，喂它吧！'],
    hint: '图里有猫吗？题目里有。',
    answer: '猫在题目里：把鱼绕开小狗，拖给“猫”字。',
    praise: '猫字：嗝，我的笔画好像变粗了。',
  },
  [
    thing('fish', [-170, -310], 'fish', 160),
    thing('item2', [170, -310], 'meat-on-bone', 160),
    'cat',
    thing('dog', [40, 40], 'dog-face', 320),
  ],
);
