import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level87 extends ConfirmTyped {
  answers = ['巴黎', '八梨'];
}

export default typedLevel(
  velto_kfw_level87,
  {
    ask: '桌上摆着八个梨。\n（打一个外国首都，两个字）',
    hint: '数一数，念一念。',
    answer: '八个梨，“八梨”，听着就是“巴黎”。写“巴黎”，按“确定”。',
    praise: '吃完梨，下一站去看铁塔！',
  },
  Array.from({ length: 8 }, (_, i) => thing(`pear${i}`, [((i % 4) - 1.5) * 160, i < 4 ? 130 : -50], 'pear', 150)),
);
