import { frogLevel } from '../../../../levels/sets/frog.ts';
import { velto_kfw_level464 } from '../../../../levels/velto_kfw_level464.ts';

export default frogLevel(velto_kfw_level464, {
  ask: '怎样让青蛙跳的比树高？',
  hint: '天翻地覆，谁高谁低？',
  answer: '怎么跳都不够高。把手机倒过来，青蛙就在树上面了。',
  praise: '青蛙：这不是跳高，这是蹦极。',
});
