import { frogLevel } from '../../../../levels/sets/frog.ts';
import { velto_kfw_level465 } from '../../../../levels/velto_kfw_level465.ts';

export default frogLevel(
  velto_kfw_level465,
  {
    ask: '再次让青蛙跳的比树高。',
    hint: '力气不够？把力气条拉大。',
    answer: '两根手指把蓄力条拉大，再按住“蓄力”，快满时松手。',
    praise: '青蛙：加量不加价，劲真大。',
  },
  'energy',
);
