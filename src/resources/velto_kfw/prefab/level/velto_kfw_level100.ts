import { answers, hidden, optionLevel, tap, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level100 } from '../../../../levels/velto_kfw_level100.ts';

export default optionLevel(
  velto_kfw_level100,
  {
    ask: '一年级的题，你会做吗？',
    hint: '抬头看看，第几关了？',
    answer: '选项全是错的。屏幕最上面的关卡数字就是得数，点它！',
    praise: '小学一年级，准予毕业！',
  },
  [
    text('sum', [-54, 280], '66 + 34 = ?', 80),
    ...answers(
      2,
      [
        ['btn1', '96', 1],
        ['btn2', '90', 2],
        ['btn3', '110', 3],
        ['btn4', '98', 4],
        ['btn5', '6634', 5],
        ['btn6', '104', 6],
      ],
      -50,
    ),
    { name: 'ringhtBtn', at: [50, 607], size: [130, 84], click: tap('onBtn', 9) },
    hidden(text('result', [50, 607], '100', 80, { z: 1 })),
  ],
  { tick: [0, 120] },
);
