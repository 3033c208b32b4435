import { keypadLevel } from './forms/numbers.ts';
import { counter } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level283 extends TouchLevel {
  answer = 1024;
}

export default keypadLevel(
  velto_kfw_level283,
  {
    ask: '一个南瓜切 10 刀，怎么切都行，\n最多能切成几块？',
    hint: '切完先别吃，叠起来。',
    answer: '每切一刀，就把它们叠起来再切，块数翻倍。输入 1024，按“确定”。',
    praise: '全校一人一块，校长那块最小。',
  },
  [counter(10), thing('pumpkin', [-70, 153], 'jack-o-lantern', 350), thing('knife', [215, 100], 'kitchen-knife', 200)],
);
