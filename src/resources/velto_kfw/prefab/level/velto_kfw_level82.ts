import { thing } from '../../../../levels/forms/scene.ts';
import { typedLevel } from '../../../../levels/forms/typed.ts';
import { velto_kfw_level82 } from '../../../../levels/velto_kfw_level82.ts';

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
