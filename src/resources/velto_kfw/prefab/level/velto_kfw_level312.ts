/*
 * Shows one large book, to be opened by sliding two fingers across it together.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level312 } from '../../../../levels/velto_kfw_level312.ts';

export default level(
  velto_kfw_level312,
  {
    ask: '翻开这本书。',
    hint: '一根手指翻不动它。',
    answer: '两根手指左右并排按在书上，一起滑一下。',
    praise: '开卷有益，合上就忘。',
  },
  [thing('book', [0, 0], 'blue-book', 420)],
);
