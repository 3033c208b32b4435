import { RED } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { optionLevel, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level215 } from '../../../../levels/velto_kfw_level215.ts';

const WATER = '#7ad1f5';
const PIPE = '#cdd6dc';

/** A tank, open at the top, with its number. */
const pool = (data: number, x: number, y: number): NodeData =>
  thing(
    `btn${data}`,
    [x, y],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'path', d: 'M4 4L4 96L96 96L96 4', view: [100, 100], fill: '#fff' }, size: [150, 130] },
        { look: { draw: 'text', lines: [String(data)], size: 56 }, size: [150, 130] },
      ],
    },
    [150, 130],
    { click: tap('onBtn', data) },
  );

const pipe = (name: string, x: number, y: number, w: number, h: number): NodeData =>
  thing(name, [x, y], { draw: 'box', radius: 3, fill: PIPE, line: 4 }, [w, h]);
const plug = (name: string, x: number, y: number): NodeData =>
  thing(name, [x, y], { draw: 'box', radius: 3, fill: RED, line: 4 }, [18, 50]);

export default optionLevel(
  velto_kfw_level215,
  {
    ask: '打开水龙头，哪个池子先装满？',
    hint: '看看哪根管子是通的。',
    answer: '1 号的水从右边管子流进 2 号，别的管子都被红塞子堵住了。',
    praise: '水管工大叔要把扳手传给你。',
  },
  [
    thing('stopcock', [0, 355], 'potable-water', 90, { click: tap('onBtn', 7) }),
    thing(
      'drop',
      [0, 285],
      {
        draw: 'line',
        points: [
          [0, 24],
          [0, -24],
        ],
        stroke: WATER,
        line: 12,
      },
      [20, 60],
    ),
    pipe('pipe1', 130, 170, 120, 26),
    pipe('pipe2', -130, 170, 120, 26),
    pipe('down1', 190, 120, 26, 100),
    pipe('down2', -190, 120, 26, 100),
    pipe('pipe3', 190, -100, 26, 120),
    pipe('pipe4', -190, -100, 26, 120),
    pipe('pipe5', -95, -225, 110, 26),
    pool(1, 0, 190),
    pool(2, 190, 20),
    pool(3, -190, 20),
    pool(4, 190, -220),
    pool(5, -190, -220),
    pool(6, 0, -220),
    plug('plug1', -110, 170),
    { ...plug('plug2', 190, -100), rotation: 90 },
  ],
  { ring: true },
);
