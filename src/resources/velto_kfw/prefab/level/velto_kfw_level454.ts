import { penaltyLevel } from '../../../../levels/sets/penalty.ts';
import { velto_kfw_level454 } from '../../../../levels/velto_kfw_level454.ts';

export default penaltyLevel(velto_kfw_level454, {
  ask: '想办法进球。',
  hint: '谁规定只能用脚？',
  answer: '怎么踢都会被扑住。直接用手把球拖进球门的空当。',
  praise: '裁判：手球！……算了，太快没看清。',
});
