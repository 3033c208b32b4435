import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level82 extends ConfirmTyped {
  answers = ['阎王爷', '阎罗王', '阎王', '阎罗', '崔判官', '黑无常', '白无常'];
  protected override readonly inputEvents = ['game_inputShow', 'game_inputHide'] as const;
}

export default typedLevel(
  velto_kfw_level82,
  {
    ask: '炸弹把孙悟空震进了地府。\n他会见到谁？（三个字）',
    hint: '地府里，谁的官最大？',
    answer: '写“阎王爷”，按“确定”。生死簿还归他管。',
    praise: '阎王爷：又是这只猴子！快把生死簿藏好！',
  },
  [
    thing('bang', [0, 130], 'collision', 440),
    thing('bomb', [0, 120], 'bomb', 230),
    thing('monkey', [215, 270], 'monkey', 170, { rotation: 25 }),
  ],
);
