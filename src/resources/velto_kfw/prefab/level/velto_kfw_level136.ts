/*
 * Builds a choice between five sentences, with two invite buttons and a share tip below them. The
 * joke is that the "sick" sentence is the one about a sick boy, so btn9 is the answer and the
 * ordinary language errors are decoys.
 */
import { answers, key, optionLevel, tap, YELLOW } from '../../../../levels/forms/scene.ts';
import { shareTip } from '../../../../levels/forms/share.ts';
import { velto_kfw_level136 } from '../../../../levels/velto_kfw_level136.ts';

/**
 * Both buttons call the same onInvite handler and differ just in name and x.
 */
const share = (i: number, x: number) => key(`shareBtn${i}`, [x, -370], '叫好友来', tap('onInvite'), [250, 96], YELLOW);

export default optionLevel(
  velto_kfw_level136,
  {
    ask: '请找出病句。',
    hint: '谁病了？',
    answer: '“小明发烧了，咳个不停。”生病的句子，才是“病”句。',
    praise: '语文老师扶着墙，也快病了。',
  },
  [
    ...answers(
      1,
      [
        ['btn1', '苹果把妈妈吃了。', 1],
        ['btn2', '太阳从西边升起来了。', 2],
        ['btn9', '小明发烧了，咳个不停。', 9],
        ['btn3', '我背着书包出门了我。', 3],
        ['btn4', '昨天我明天去公园。', 4],
      ],
      30,
      { size: [620, 116] },
    ),
    share(1, -150),
    share(2, 150),
    shareTip([0, -380]),
  ],
  { ring: true },
);
