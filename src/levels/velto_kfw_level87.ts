import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level87 extends ConfirmTyped {
  answers = ['巴黎'];
}

export default typedLevel(
  velto_kfw_level87,
  {
    ask: '第九次结婚。\n（打一个外国首都，两个字）',
    hint: '在这之前，离了几次？',
    answer: '巴黎。结第九次婚，之前已经“八离”了。',
    praise: '份子钱收到手软，随的人手更软。',
  },
  [thing('bride', [-130, 100], 'woman-with-veil-light', 360), thing('ring', [210, 130], 'ring', 230)],
);
