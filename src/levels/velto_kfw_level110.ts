import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level110 extends ConfirmTyped {
  answers = ['偷笑', '偷乐', '偷懒', '偷闲', '偷菜'];
  protected override readonly inputEvents = ['game_inputShow', 'game_inputHide'] as const;
}

export default typedLevel(
  velto_kfw_level110,
  {
    ask: '偷什么不犯法？\n（两个字，“偷”字开头）',
    hint: '捂着嘴，别出声。',
    answer: '偷笑。偷着乐不犯法，警察也管不着。',
    praise: '笑出声了？那可就不算偷了。',
  },
  [thing('thief', [-175, 110], 'ninja-light', 340), thing('police', [175, 110], 'police-officer-light', 340)],
);
