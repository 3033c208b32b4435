import { manyFingers } from '../engine/hands.ts';
import { RaceLevel, raceLevel } from './sets/race.ts';

export class velto_kfw_level412 extends RaceLevel {
  override onLoad(): void {
    super.onLoad();
    for (const duck of this.ducks) {
      manyFingers(duck);
      this.setUpTouch(duck);
    }
  }
}

export default raceLevel(
  velto_kfw_level412,
  {
    ask: '再次帮助蜗牛赢。',
    hint: '跑不快，就让别人别跑。',
    answer: '点“开始”，马上用两根手指按住两只鸭子，等蜗牛慢慢爬到。',
    praise: '两只鸭子联名投诉：裁判动手了！',
  },
  { ducks: 2, reach: 560 },
);
