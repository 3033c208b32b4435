/*
 * Uses raceLevel with the same last argument as level 411, but here the answer holds both ducks
 * still.
 */
import { raceLevel } from '../../../../levels/sets/race.ts';
import { velto_kfw_level412 } from '../../../../levels/velto_kfw_level412.ts';

export default raceLevel(
  velto_kfw_level412,
  {
    ask: '再次帮助蜗牛赢。',
    hint: '跑不快，就让别人别跑。',
    answer: '点“开始”，两根手指按住两只鸭子，等蜗牛慢慢爬到。',
    praise: '两只鸭子联名投诉：裁判动手了！',
  },
  2,
);
