import { hidden, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { shareTip } from '../../../../levels/forms/share.ts';
import { velto_kfw_level113 } from '../../../../levels/velto_kfw_level113.ts';
import rating from '../panel/velto_kfw_startUI.ts';

export default level(
  velto_kfw_level113,
  {
    ask: '这个游戏好玩吗？',
    hint: '不想点赞？也有办法。',
    answer: '给五颗星，或者点“下次一定”，都能过关。',
    praise: '“下次一定”，作者拿小本本记下了。',
  },
  [
    thing('author', [0, 180], 'man-technologist-light', 330),
    text('plea', [0, -30], '作者三天没睡了，就等你一句话……', 38),
    key('btn1', [0, -130], '给作者点个赞', tap('onShowBtn'), [380, 104], YELLOW),
    key('btn2', [-160, -250], '推荐给朋友', tap('onInvite1'), [290, 96]),
    key('btn3', [160, -250], '推荐到群里', tap('onInvite2'), [290, 96]),
    hidden(
      thing('node1', [0, -250], { draw: 'box', fill: '#f7b8c4' }, [640, 126], {
        children: [
          key('btn5', [-155, 0], '五星好评', tap('onCommentBtn'), [280, 92], YELLOW),
          key('btn6', [155, 0], '还是五星', tap('onCommentBtn'), [280, 92], YELLOW),
        ],
      }),
    ),
    key('btn4', [0, -380], '下次一定', tap('onNextBtn'), [260, 96]),
    shareTip([0, 370], '谢谢你！作者今晚能睡着了。'),
  ],
  { tick: [0, 180], bind: { starPrefab: rating } },
);
