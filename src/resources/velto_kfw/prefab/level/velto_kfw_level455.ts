import { penaltyLevel } from '../../../../levels/sets/penalty.ts';
import { velto_kfw_level455 } from '../../../../levels/velto_kfw_level455.ts';

export default penaltyLevel(
  velto_kfw_level455,
  {
    ask: '想办法进球。',
    hint: '他是靠什么看球的？',
    answer: '一根手指捂住守门员的眼睛，另一根手指往左或往右踢。',
    praise: '守门员：谁把灯关了？',
  },
  { name: 'eyes', at: [0, 145], size: [150, 90] },
);
