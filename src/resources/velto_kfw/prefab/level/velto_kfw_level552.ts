import type { Layer } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level552 } from '../../../../levels/velto_kfw_level552.ts';

const plate = (x: number, size: readonly [number, number]): Layer => ({
  look: { draw: 'box', radius: 14, fill: '#5b5670' },
  size,
  at: [x, 0],
});

export default dropLevel(
  velto_kfw_level552,
  {
    ask: '5秒内救出鸡蛋。',
    hint: '一只手可不够用。',
    answer: '一根手指按住杠铃，另一根手指把鸡蛋拖出来。',
    praise: '鸡蛋：多谢，差点成了煎饼。',
  },
  [
    thing(
      'item1',
      [0, 90],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 8, fill: '#b8b2c4' }, size: [560, 26] },
          plate(-240, [46, 150]),
          plate(-190, [46, 210]),
          plate(190, [46, 210]),
          plate(240, [46, 150]),
        ],
      },
      [580, 330],
    ),
    thing('item2', [0, 5], 'egg', 150),
  ],
  [
    text('time', [0, 360], '倒计时:5.00s', 50),
    thing('table', [0, -185], { draw: 'box', radius: 10, fill: '#9bdcff' }, [320, 230]),
  ],
);
