import { group, level, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level584 } from '../../../../levels/velto_kfw_level584.ts';

export default level(
  velto_kfw_level584,
  {
    ask: ['让金箍棒变', word('redCircle', '小', { click: tap('clickBtn') }), '。'],
    hint: '口诀只有一个字，念三遍。',
    answer: '对着题目里的“小”字连点三下：小、小、小！',
    praise: '收好，塞耳朵里，别当牙签。',
  },
  [
    thing('item2', [-230, -250], 'monkey', 230),
    group(
      'curtain',
      [70, -10],
      [
        thing(
          'staff',
          [0, 0],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', radius: 20, fill: '#c62f2f' }, size: [64, 640] },
              { look: { draw: 'box', radius: 14, fill: '#ffc83d' }, size: [76, 130], at: [0, 260] },
              { look: { draw: 'box', radius: 14, fill: '#ffc83d' }, size: [76, 130], at: [0, -260] },
            ],
          },
          [80, 660],
        ),
      ],
      { size: [110, 660] },
    ),
  ],
);
