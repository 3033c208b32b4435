import { dropLevel } from '../../../../levels/forms/drop.ts';
import { text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level662 } from '../../../../levels/velto_kfw_level662.ts';

export default dropLevel(
  velto_kfw_level662,
  {
    ask: '如何让这算式成立？',
    hint: '有些数，不看也罢。',
    answer: '把算式往左拖出屏幕，只留下5=5。',
    praise: '眼不见，数不烦。',
  },
  [text('item1', [0, 60], '7+6+5=5', 140)],
  [thing('pic', [0, -210], 'thinking-face', 230)],
);
