import { group, hidden, level, startKey, tap, thing } from '../../../../levels/forms/scene.ts';
import { knob } from '../../../../levels/sets/bulbs.ts';
import { COLORS, SIGNALS, velto_kfw_level449 } from '../../../../levels/velto_kfw_level449.ts';

export default level(
  velto_kfw_level449,
  {
    ask: '仔细看，按照顺序依次点击。',
    hint: '最后一下，亮了两种颜色。',
    answer: '依次点红、黄、蓝，最后两根手指同时按住黄和蓝。',
    praise: '钢琴老师问你要不要报个班。',
  },
  [
    thing('pic', [0, 150], SIGNALS[0], [420, 250]),
    startKey('startBtn', [0, -150], '开始', tap('startBtn')),
    hidden(
      group(
        'buttons',
        [0, -150],
        COLORS.map((color, i) => thing(`btn${i + 1}`, [(i - 1) * 210, 0], knob(color, false), 170)),
      ),
    ),
  ],
);
