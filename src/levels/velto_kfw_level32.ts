import { wobble } from '../engine/actions.ts';
import { level } from './forms/scene.ts';
import { TapCount } from './sets/taps.ts';
import { nine } from './velto_kfw_level31.ts';

/** From the ninth tap on, the count lags one behind. */
export class velto_kfw_level32 extends TapCount {
  protected override shown(taps: number): number {
    if (taps === 9) this.countLabel.node.run(wobble());
    return taps < 9 ? taps : taps - 1;
  }
}

export default level(
  velto_kfw_level32,
  {
    ask: '牌上是几，就点它几下，再按确定。',
    hint: '点完别急着按，看看下面的数字。',
    answer: '数字偷懒，漏记了一下：点牌十下，等下面显示 9，再按“确定”。',
    praise: '计数器想偷懒，没逃过你的眼睛。',
  },
  nine,
  { tick: [230, -130] },
);
