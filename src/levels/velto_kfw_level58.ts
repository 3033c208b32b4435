import { ConfirmCounter, counterLevel } from './forms/numbers.ts';
import { text, thing } from './forms/scene.ts';

export class velto_kfw_level58 extends ConfirmCounter {
  answer = 11;
}

const kid = (look: string, x: number) => [
  thing(look, [x, 20], look, 190),
  text(`ask-${look}`, [x, 180], '？', 90, { rotation: x / 20 }),
];

export default counterLevel(
  velto_kfw_level58,
  {
    ask: '还记得那三个被晃晕的小朋友吗？\n他们头上一共冒出几颗星？',
    hint: '忘了就回去再晃一次。',
    answer: '小男孩 4 颗，小女孩 3 颗，小宝宝 4 颗，一共 11 颗。',
    praise: '记性真好，欠你钱的人要小心了。',
  },
  [...kid('boy-light', -230), ...kid('girl-light', 0), ...kid('baby-light', 230)],
);
