import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level230 } from '../../../../levels/velto_kfw_level230.ts';

const BUBBLES: readonly (readonly [x: number, y: number, size: number, fill: string])[] = [
  [-190, 170, 150, '#ffb3c7'],
  [185, 185, 170, '#9bdcff'],
  [10, -20, 130, '#c5f0b8'],
  [-200, -230, 170, '#ffe08a'],
  [195, -225, 160, '#d3c0f5'],
];

export default level(
  velto_kfw_level230,
  {
    ask: '这里最大的泡泡，是哪一个？',
    hint: '大家合起来，谁也比不过。',
    answer: '把泡泡拖到一起，五个合成一个，再点这个最大的。',
    praise: '小心！它现在一戳就上热搜。',
  },
  BUBBLES.map(([x, y, size, fill], i) =>
    thing(
      `btn${i + 1}`,
      [x, y],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill }, size: [size, size] },
          {
            look: { draw: 'circle', fill: 'rgba(255, 255, 255, 0.8)', stroke: null },
            size: [size * 0.2, size * 0.14],
            at: [-size * 0.2, size * 0.25],
            rotation: -35,
          },
        ],
      },
      size,
      { children: [{ name: 'heart', size: [size * 0.5, size * 0.5] }] },
    ),
  ),
  { tick: [0, 0] },
);
