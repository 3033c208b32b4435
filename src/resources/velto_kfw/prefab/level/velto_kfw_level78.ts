import { textWidth } from '../../../../engine/look/text.ts';
import { draggable, level, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level78 } from '../../../../levels/velto_kfw_level78.ts';

const [EXTRA, TRUE, SIZE] = ['6 + ', '3 + 4 = 7', 110];
const extra = textWidth(EXTRA, SIZE);
const all = extra + textWidth(TRUE, SIZE);

export default level(
  velto_kfw_level78,
  {
    ask: '算式不对！想办法让它成立。',
    hint: '多余的东西，扔出去。',
    answer: '把算式往左推，让“6 +”滑出屏幕，剩下 3 + 4 = 7。',
    praise: '数学不会就是不会，但可以推走。',
  },
  [text('btn1', [extra - all / 2, 80], EXTRA + TRUE, SIZE, { anchor: [extra / all, 0.5], ...draggable })],
  { tick: [0, -140] },
);
