/*
 * Passes raceLevel the texts for a race won by dragging the snail to the finish.
 */
import { raceLevel } from '../../../../levels/sets/race.ts';
import { velto_kfw_level411 } from '../../../../levels/velto_kfw_level411.ts';

export default raceLevel(
  velto_kfw_level411,
  {
    ask: '帮助蜗牛赢得比赛！',
    hint: '比赛一开始，就推它一把。',
    answer: '点“开始”，马上按住蜗牛，一口气拖到终点。',
    praise: '蜗牛：原来这就是风的感觉。',
  },
  2,
);
