import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant, vent } from '../../../hdqyj/kit/things.ts';
import { basin, fall, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_10 } from '../../../hdqyj/pass/pass_10.ts';

const deep: Box = [-620, -455, -250, -290];
/** Height of the ground she swims over. */
const GROUND = 75;

const food = foodNode([1340, 470]);
const bar = pin({
  name: 'pin3',
  opens: [[-600, -310, -270, -225]],
  at: [-100, -262],
  length: 430,
  ring: 'left',
  limits: [-290, 0],
});

/** Moves all that belongs to a pin aside from its place. */
const shifted = (pinNode: NodeData, x: number): NodeData => ({
  ...pinNode,
  anchor: [0.5 - x / (pinNode.size?.[0] ?? 1), 0.5],
  children: pinNode.children?.map((child) => ({ ...child, at: [(child.at?.[0] ?? 0) + x, child.at?.[1] ?? 0] })),
});

const heap = (i: number, left: number, right: number, [from, to]: [number, number]): NodeData[] => [
  basin(`heap${i}`, [left, GROUND, right, GROUND + 100], 1, { kind: 'sand' }),
  flowing(`sand${i}`, [[['right', from, GROUND, right, GROUND + 44]], [['left', left, GROUND, to, GROUND + 58]]], {
    kind: 'sand',
    full: [],
  }),
];

export default level(
  pass_10,
  [
    {
      name: 'world',
      at: [68, 0],
      children: [
        plant('weed', [-1060, 366], 120),
        plant('coral', [-300, 366], 84),
        plant('weed', [180, 366], 110),
        rock({
          blocks: [
            [-1135, -10, 905, 375],
            [-930, -505, -205, 60],
            [860, -60, 1790, 66],
          ],
          rooms: [[-1085, GROUND, 870, 228], [-890, -85, -600, 130], [-640, -245, -250, 130], deep],
          mouths: [['right', 830, GROUND, 902, 228]],
          sandy: [deep],
        }),
        plant('star', [0, 300], 44),
        plant('shell', [1480, 60], 50),
        plant('coral', [1740, 60], 84),
        basin('lake', [-640, -245, -250, -85]),
        fall('shui', [-310, -445, -262, -240]),
        vent([755, GROUND], 'jet1', 130),
        vent([1235, 64], 'jet2', 390),
        ...heap(1, 478, 604, [340, 840]),
        ...heap(2, 1020, 1140, [910, 1310]),
        exit([1643, 132]),
        {
          ...food,
          children: [
            { name: 'bubble', size: [118, 118], look: { draw: 'circle', fill: null, stroke: '#ffffff', line: 5 } },
          ],
        },
        sharkNode([-775, -20], 'left'),
        sharkNode([-340, -130], 'left'),
        { ...sharkNode([-1600, 470], 'left'), scale: [-1, 1] },
        { name: 'box' },
        upright('pin1', -905, 66, 436, 360),
        upright('pin2', -645, -92, 436, 360),
        shifted(bar, -355),
        upright('pin4', 462, 66, 436, 120),
        upright('pin5', 620, 66, 436, 410),
        pin({ name: 'pin6', at: [1008, 160], length: 200, ring: 'top', limits: [0, 210] }),
        pin({ name: 'pin7', at: [1152, 160], length: 200, ring: 'top', limits: [0, 210] }),
      ],
    },
  ],
  { scale: 0.87 },
);
