/*
 * Gives all three answers the same value, 1, because the solution is to touch nothing for 8
 * seconds.
 */
import { answers, level } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level420 } from '../../../../levels/velto_kfw_level420.ts';

export default level(
  velto_kfw_level420,
  {
    ask: '静等8s即可过关。',
    hint: '真的，什么都别碰。',
    answer: '连“等”也别按，放下手机，安静地等 8 秒。',
    praise: '恭喜，你战胜了自己的手。',
  },
  answers(1, [
    ['item1', '等', 1],
    ['item2', '不等', 1],
    ['item3', '下一关', 1],
  ]),
);
