import { raceLevel } from '../../../../levels/sets/race.ts';
import { velto_kfw_level445 } from '../../../../levels/velto_kfw_level445.ts';

export default raceLevel(
  velto_kfw_level445,
  {
    ask: '帮助蜗牛赢得比赛！',
    hint: '这次换终点跑一跑。',
    answer: '点“开始”，把终点的旗子拖到蜗牛身上。',
    praise: '蜗牛：我没动，是终点先动的手。',
  },
  1,
);
