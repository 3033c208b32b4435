/*
 * Builds a ticket check in which the answer tears the ticket apart with two fingers.
 */
import { printed, sheet } from '../../../../levels/forms/props.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level389 } from '../../../../levels/velto_kfw_level389.ts';

/**
 * Each half of the sheet has its own print: concert and seat at x -140 on the left, microphone and
 * stub at positive x on the right.
 */
export default level(
  velto_kfw_level389,
  {
    ask: '帮助演唱会检票！',
    hint: '检票的人没带剪刀。',
    answer: '两根手指左右按住门票，撕一下就检好了。',
    praise: '内场第一排！可惜前面站着个高个子。',
  },
  [
    ...sheet('ticket', [0, 150], [560, 270], '#ffd9ec', {
      left: [printed('演唱会', 64, -140, 50), printed('内场 1 排', 40, -140, -50)],
      right: [{ look: 'microphone', size: [110, 110], at: [110, 20] }, printed('副券', 40, 215, -80)],
    }),
    thing('man', [-170, -220], 'man-raising-hand', 250),
    thing('police', [170, -220], 'police-officer', 250),
  ],
);
