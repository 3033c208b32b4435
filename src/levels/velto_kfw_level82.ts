import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level82 extends ConfirmTyped {
  answers = ['阎王爷', '阎罗王'];
  protected override readonly inputEvents = ['game_inputShow', 'game_inputHide'] as const;
}

export default typedLevel(
  velto_kfw_level82,
  {
    ask: '炸弹在脚下爆炸了，\n你会见到谁？（三个字）',
    hint: '不是医生，也不是警察。',
    answer: '阎王爷。这种见面，还是越晚越好。',
    praise: '阎王爷：你先回去过下一关。',
  },
  [thing('bang', [0, 130], 'collision', 440), thing('bomb', [0, 120], 'bomb', 230)],
);
