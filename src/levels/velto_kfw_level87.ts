import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level87 extends ConfirmTyped {
  answers = ['巴黎', '八离'];
}

export default typedLevel(
  velto_kfw_level87,
  {
    ask: '第九次结婚。\n（打一个外国首都，两个字）',
    hint: '在这之前，离了几次？',
    answer: '第九次结婚，之前已经“八离”了。写“巴黎”，按确定。',
    praise: '司仪：台词我都会背了。',
  },
  [thing('bride', [-130, 2], 'woman-with-veil', 360), thing('ring', [190, -62], 'ring', 230)],
);
