import { frogLevel } from '../../../../levels/sets/frog.ts';
import { velto_kfw_level466 } from '../../../../levels/velto_kfw_level466.ts';

export default frogLevel(
  velto_kfw_level466,
  {
    ask: '青蛙又要跳高了。',
    hint: '跳不过大树，就跳小树。',
    answer: '两根手指把树捏小，再按住“蓄力”，快满时松手。',
    praise: '大树：昨晚还好好的，今早矮了一截。',
  },
  'tree',
);
