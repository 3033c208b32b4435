import { node } from '../../../../engine/bindings.ts';
import { hidden, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level561 } from '../../../../levels/velto_kfw_level561.ts';

export default level(
  velto_kfw_level561,
  {
    ask: [
      '总觉得缺点什么东西',
      { name: 'item', size: [80, 80], opacity: 45, children: [text('label', [0, 0], '？', 52)] },
    ],
    hint: '这句话，说完了吗？',
    answer: '句尾缺个标点。在句子末尾反复擦，问号就出来了。',
    praise: '语文老师：总算有人检查标点了。',
  },
  [
    thing('561-1', [0, 20], 'thinking-face', 330, { click: tap('onBtn', 1) }),
    hidden(thing('redCircle', [0, 0], { draw: 'ring' }, 100)),
  ],
  { bind: { bagArray: [node('item')] } },
);
