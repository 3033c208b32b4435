import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, flowing, steam } from '../../../hdqyj/kit/water.ts';
import { pass_9 } from '../../../hdqyj/pass/pass_9.ts';

const shaft: Box = [-248, -360, -20, 410];
const hers: Box = [-248, -360, 288, -218];
const duct: Box = [-60, 105, 245, 170];

const tank: Box = [-248, 304, 245, 380];

const PLATE = 195;

/** Rides on pin 2, before a board that parts the lava from the water in the duct. */
const load: NodeData[] = [
  {
    name: 'stone',
    at: [-46, 42],
    size: [PLATE, 58],
    hidden: true,
    look: {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: ['#9a8f8c', '#6b5a57'], radius: 16 }, size: [PLATE, 58] },
        ...[-62, 4, 58].map((x, i) => ({
          look: {
            draw: 'line' as const,
            points: [
              [-14, 12],
              [0, 2],
              [-6, -4],
              [12, -14],
            ] as const,
            stroke: '#4a3a3a',
            line: 4,
            seed: i,
          },
          at: [x, 4 * (i % 2)] as const,
          size: [34, 34] as const,
        })),
      ],
    },
  },
  { name: 'board', at: [61, 44], size: [18, 64], look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 6 } },
];
const carrier = pin({ name: 'pin2', at: [-94, 92], length: 302, ring: 'right', limits: [0, 220] });

export default level(
  pass_9,
  [
    plant('weed', [250, 452], 100),
    rock({
      blocks: [[-298, -408, 336, 456]],
      rooms: [shaft, hers, duct, [-248, -250, 10, 62], [-60, -72, 178, 62], [180, 105, 245, 410], [-60, 304, 245, 410]],
      slots: [
        [-60, 268, 170, 312],
        [-60, 70, 286, 114],
        [18, -260, 62, -40],
      ],
    }),
    plant('star', [286, 0], 44),
    flowing('well', [[['bottom', ...hers]], [['bottom', -248, -250, 10, -76]]]),
    flowing(
      'duct',
      [
        [
          ['left', -12, 105, 245, 168],
          ['left', 180, 105, 245, 300],
        ],
        [
          ['left', 180, 280, 245, 320],
          ['bottom', ...tank],
        ],
      ],
      { full: [0, 1] },
    ),
    { ...basin('tank', tank), hidden: true },
    basin('lava', [-246, 105, -42, 163], 1, { kind: 'lava' }),
    flowing('quench', [[['top', -246, 150, -206, 310]]], { full: [], pace: 9 }),
    flowing(
      'spill',
      [
        [
          ['top', -244, -340, -200, 150],
          ['bottom', -248, -360, 28, -300],
        ],
        [['bottom', -248, -360, 28, -300]],
      ],
      { kind: 'lava', full: [], pace: 5 },
    ),
    flowing(
      'wash',
      [
        [
          ['right', -246, 304, 245, 344],
          ['top', -246, -230, -200, 330],
        ],
        [
          ['right', -66, 304, 245, 344],
          ['top', -70, -230, -26, 330],
        ],
      ],
      { full: [], pace: 9 },
    ),
    { ...exit([90, -9]), scale: 0.88 },
    foodNode([-88, 342]),
    { name: 'box' },
    pin({ name: 'pin1', at: [-102, 290], length: 306, ring: 'right', limits: [0, 210] }),
    { ...carrier, children: [...load, ...(carrier.children ?? [])] },
    pin({ name: 'pin3', at: [40, -233], length: 250, ring: 'top', limits: [0, 210] }),
    { ...steam([-140, 170]), name: 'steam0' },
    { ...steam([-140, -270]), name: 'steam1' },
    { ...steam([190, -270]), name: 'steam2' },
  ],
  { at: [-20, 24], scale: 1.06 },
);
