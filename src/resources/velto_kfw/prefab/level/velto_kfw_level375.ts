/*
 * Shows four bags, while the answer drags away the word bagLabel in the question itself.
 */
import { level, rows, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level375 } from '../../../../levels/velto_kfw_level375.ts';

/**
 * Must hold a spot for each bag, since SPOTS[i] past the end is undefined.
 */
const SPOTS = rows(4, 2, [320, 300], -60);

export default level(
  velto_kfw_level375,
  {
    ask: ['把看中的', word('bagLabel', '包包'), '拿走。'],
    hint: '题目里也有一个包包。',
    answer: '把题目里的“包包”两个字拖出屏幕边。',
    praise: '钱包：谢天谢地，拿的是字。',
  },
  ['handbag', 'backpack', 'clutch-bag', 'shopping-bags'].map((bag, i) => thing(`item${i + 1}`, SPOTS[i], bag, 220)),
  { askY: 385 },
);
