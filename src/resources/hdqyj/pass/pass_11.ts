import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, hand, plant } from '../../../hdqyj/kit/things.ts';
import { pass_11 } from '../../../hdqyj/pass/pass_11.ts';

const SLOPE = 14.3;
/** Height of the sloping floor, and of the rock above and below it. */
const floor = (x: number, aside = 0): [number, number] => [x, -64 + x * Math.tan((SLOPE * Math.PI) / 180) + aside];
const across = (left: number, right: number, half: number) => [
  floor(left, half),
  floor(right, half),
  floor(right, -half),
  floor(left, -half),
];

const pen: Box = [46, -325, 250, -200];
const goal: Box = [-205, -325, 8, -200];

/** Over the food, until its floor gives way. */
const cage: NodeData = {
  name: 'cage',
  at: [-132, -48],
  children: [
    ...[-36, -12, 12, 36].map((x) => ({
      name: 'bar',
      at: [x, -2] as const,
      size: [9, 78] as const,
      look: { draw: 'box' as const, fill: '#ffdd8a', radius: 4, line: 3 },
    })),
    { name: 'lid', at: [0, 40], size: [96, 16], look: { draw: 'box', fill: ['#ffdd8a', '#f4a259'], radius: 7 } },
  ],
};

export default level(
  pass_11,
  [
    plant('weed', [-170, 356], 110),
    plant('shell', [200, 356], 50),
    rock({
      blocks: [[-268, -385, 312, 365]],
      rooms: [
        [[-205, 300], [8, 300], floor(8, 36), floor(-205, 36)],
        [[46, 300], [250, 300], floor(250, 36), floor(46, 36)],
        [[-205, -325], [8, -325], floor(8, -36), floor(-205, -36)],
        [[46, -325], [250, -325], floor(250, -36), floor(46, -36)],
      ],
      mouths: [['left', -285, -80, -195, -4]],
      sandy: [pen, goal],
      slots: [across(-190, 300, 20)],
    }),
    foodNode([-132, -54]),
    cage,
    sharkNode([-99, -237], 'left'),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-20, -283, 74, -150]],
      at: [27, -282],
      length: 330,
      ring: 'bottom',
      limits: [-250, 0],
    }),
    {
      name: 'slope',
      at: floor(0),
      rotation: -SLOPE,
      children: [
        pin({
          name: 'pin2',
          opens: [across(-160, -40, 70), across(86, 200, 70)],
          at: [20, 0],
          length: 400,
          ring: 'left',
          tail: 180,
          limits: [0, 450],
        }),
      ],
    },
    pin({ name: 'pin3', opens: [[-20, 40, 74, 205]], at: [27, 215], length: 370, ring: 'top', limits: [0, 180] }),
    pin({ name: 'pin4', at: [-222, 0], length: 220, ring: 'top', limits: [0, 150] }),
    hand('guideHand', [0, 0]),
  ],
  { at: [0, 50] },
);
