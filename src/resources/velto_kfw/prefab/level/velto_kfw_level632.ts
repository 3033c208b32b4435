import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level632 } from '../../../../levels/velto_kfw_level632.ts';

export default dropLevel(
  velto_kfw_level632,
  {
    ask: ['按1', word('noughts', '00'), '次！'],
    hint: '手酸？零头可以抹掉。',
    answer: '把题目里的“00”拖走，只按 1 次就够了。',
    praise: '工资单上的零，可千万别这么拖。',
  },
  ['noughts'],
  [
    thing(
      'button',
      [0, -20],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: '#2f5fa8' }, size: [370, 350], at: [0, -18] },
          { look: { draw: 'circle', fill: '#5a9cf0' }, size: [370, 330], at: [0, 14] },
          { look: { draw: 'text', lines: ['按'], size: 130, color: '#fff' }, size: [200, 170], at: [0, 14] },
        ],
      },
      380,
      { click: tap('clickBtn') },
    ),
  ],
);
