import { node } from '../../../../engine/bindings.ts';
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level666 } from '../../../../levels/velto_kfw_level666.ts';

export default level(
  velto_kfw_level666,
  {
    ask: '给他们苹果，但是不能让盘子空掉。',
    hint: '最后一个，连锅端。',
    answer: '先给两个，最后一个连盘子一起送，盘子就没空过。',
    praise: '端水大师！哦不，端盘大师！',
  },
  [
    ...['boy', 'girl', 'old-man'].map((look, i) =>
      group(`item${i + 5}`, [(i - 1) * 230, 70], [thing(`face${i}`, [0, 140], look, 220)], { size: [220, 560] }),
    ),
    thing(
      'item4',
      [0, -250],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: '#e8f1f5' }, size: [480, 150] },
          { look: { draw: 'circle', fill: '#fff', line: 3 }, size: [340, 90] },
        ],
      },
      [480, 150],
    ),
    ...[-120, 0, 120].map((x, i) => thing(`item${i + 1}`, [x, -210], 'red-apple', 110)),
  ],
  { bind: { bagArray: [1, 2, 3, 4, 5, 6, 7].map((i) => node(`item${i}`)) } },
);
