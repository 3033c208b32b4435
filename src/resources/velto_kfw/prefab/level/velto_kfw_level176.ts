/*
 * Builds a cracked floor over a pit for the car level, to be pulled apart with two fingers so that
 * the stone falls in. The usual ground is replaced by a left block, and a right block is added
 * beyond the gap.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level176 } from '../../../../levels/velto_kfw_level176.ts';

/**
 * Centre height of the floor plates; at 62 thick, their top is at -288.
 */
const FLOOR = -319;
const PLATE: Shape = { draw: 'box', radius: 4, fill: '#c9a37a' };
/**
 * The two halves together cover nearly the same width as the whole plate, so swapping them in
 * barely shows.
 */
const half = (i: number, x: number) => hidden(thing(`floor${i}`, [x, FLOOR], PLATE, [95, 62]));
/**
 * The grey top strip lies at -598 + 279 = -319, level with FLOOR, so the car's path has no step.
 */
const side = (name: string, x: number, width: number): NodeData =>
  thing(
    name,
    [x, -598],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 4, fill: '#e5c394' }, size: [width, 620] },
        { look: { draw: 'box', radius: 4, fill: '#8d84a0' }, size: [width, 62], at: [0, 279] },
      ],
    },
    [width, 620],
  );

/**
 * The touch areas meet at x 77, the middle of the crack, so each finger gets its own side.
 */
export default carLevel(
  velto_kfw_level176,
  {
    ask: '刚刚地震了，\n请小心把车开到停车牌。',
    hint: '地上那条缝，还能再大点。',
    answer: '两根手指按住石头下面的地板，往两边掰开，石头就掉下去了。',
    praise: '掰得动大地，拧不开瓶盖。',
  },
  [
    side('right_side', 363, 394),
    thing(
      'glass',
      [77, FLOOR],
      {
        draw: 'layers',
        layers: [
          { look: PLATE, size: [190, 62] },
          {
            look: {
              draw: 'line',
              points: [
                [6, 31],
                [-8, 10],
                [8, -8],
                [-4, -31],
              ],
              line: 7,
            },
            size: [190, 62],
          },
        ],
      },
      [190, 62],
    ),
    half(1, 30),
    half(2, 124),
    { name: 'btn1', at: [-33, -350], size: [220, 190] },
    { name: 'btn2', at: [187, -350], size: [220, 190] },
  ],
  {
    ground: side('left_side', -288, 544),
    under: thing('pit', [77, -590], { draw: 'box', radius: 4, fill: '#5a4a55' }, [200, 600]),
  },
);
