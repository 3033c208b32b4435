import { hidden, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { shareTip } from '../../../../levels/forms/share.ts';
import { velto_kfw_level119 } from '../../../../levels/velto_kfw_level119.ts';

const share = (i: number, x: number) => key(`shareBtn${i}`, [x, -350], '叫好友来', tap('onInvite'), [250, 100], YELLOW);

export default level(
  velto_kfw_level119,
  {
    ask: '一个人好无聊啊……\n快找个人来陪她！',
    hint: '手机里想复制，怎么按？',
    answer: '按住她一秒，会跳出“复制”，点一下，就有两个她了。',
    praise: '你复制了一个她，谁来复制作业？',
  },
  [
    hidden(thing('girl2', [0, 114], 'girl-light', 215)),
    thing('girl1', [0, 114], 'girl-light', 215),
    thing('kite', [-230, -150], 'kite', 190),
    thing('ball', [230, -150], 'soccer-ball', 150),
    hidden(key('copy', [0, 290], '复制', tap('copyAction'), [190, 92], '#fff')),
    share(1, -150),
    share(2, 150),
    hidden(key('lookVideo', [0, -350], '看视频短片', tap('onLookVideoBtn'), [340, 104], YELLOW)),
    shareTip([0, -230]),
  ],
  { tick: [0, -80] },
);
