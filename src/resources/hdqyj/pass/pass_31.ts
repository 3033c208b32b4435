/*
 * Builds the scene for pass_31: a hot room joined to a passage, with a larder above the passage
 * and a cellar below it. Heat is drawn as two panels that together fill the hot room, and
 * lightning as zigzag lines fitted to a given box. The heat and the flash nodes start out of
 * sight, while the current in the cellar starts visible. Padlocks mark where one long pin crosses
 * two upright ones.
 */
import type { Spots } from '../../../engine/look/shapes.ts';
import { Puppet, type PuppetClips } from '../../../engine/puppet.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, padlock, plant, vent } from '../../../hdqyj/kit/things.ts';
import { pass_31 } from '../../../hdqyj/pass/pass_31.ts';

/**
 * hot ends at 10 and way starts at -20, so the two rooms join through an overlap of 30.
 */
const FLOOR = -60;
const hot: Box = [-625, FLOOR, 10, 170];
const way: Box = [-20, FLOOR, 785, 110];
const larder: Box = [340, 150, 494, 290];
const cellar: Box = [335, -300, 515, -165];

/** Heat that fills the room between two places; its left corners can be round. */
const glow = (name: string, left: number, right: number, corner: number): NodeData => {
  // Only the sides vary; the height comes from hot, here 170 - (-60) = 230. The calls cover -625
  // to -125 and -125 to 10, which together match the width of hot.
  const [wide, high] = [right - left, hot[3] - hot[1]];
  // The position is the middle of the panel, while the path counts from its own corner. With
  // corner 0 both curves shrink to a point, giving the square left edge that lets the second panel
  // join the first without a notch.
  return {
    name,
    at: [(left + right) / 2, (hot[1] + hot[3]) / 2],
    size: [wide, high],
    look: {
      draw: 'path',
      d: `M${wide} 0V${high}H${corner}Q0 ${high} 0 ${high - corner}V${corner}Q0 0 ${corner} 0Z`,
      view: [wide, high],
      fill: ['rgba(255, 150, 60, 0.35)', 'rgba(240, 70, 30, 0.9)'],
      stroke: null,
    },
  };
};

/**
 * The key bolts must match the child name used in live, and flicker the name given there as first.
 */
const FLICKER: PuppetClips = {
  flicker: { seconds: 0.3, times: 0, parts: { bolts: { y: [0, 9, -7, 0], opacity: [1, 0.4, 1, 0.6, 1] } } },
};

/** Lightning in the water of a room. */
const live = (name: string, [left, bottom, right, top]: Box, hidden = true): NodeData => {
  const size = [right - left, top - bottom] as const;
  // A box 150 high gives 2 rows and one 70 high gives 1; under 35 the count rounds to 0 and no
  // lightning is drawn.
  const rows = Math.round(size[1] / 70);
  // The box must be at least 16 wide, since 0 bends would make the x positions divide by zero. A
  // width of 150 gives 5 bends.
  const bends = Math.round(size[0] / 32);
  // Points are measured from the centre of the box. For a width of 150 they run from -75 to 75 in
  // steps of 30, alternating 13 to either side of the row's middle. Adding row to i flips the
  // zigzag on every other row.
  const bolt = (row: number): Spots =>
    Array.from({ length: bends + 1 }, (_, i) => [
      (i / bends - 0.5) * size[0],
      ((row + 0.5) / rows - 0.5) * size[1] + ((i + row) % 2 ? 13 : -13),
    ]);
  // flatMap keeps the two lines of a row next to each other, the width 12 line first and the
  // yellow width 6 line after it, both on the same points.
  return {
    name,
    at: [(left + right) / 2, (bottom + top) / 2],
    hidden,
    parts: [use(Puppet, { clips: FLICKER, first: 'flicker' })],
    children: [
      {
        name: 'bolts',
        size,
        look: {
          draw: 'layers',
          layers: Array.from({ length: rows }, (_, row) => bolt(row)).flatMap((points) => [
            { look: { draw: 'line', points, line: 12 }, size },
            { look: { draw: 'line', points, stroke: '#ffe066', line: 6 }, size },
          ]),
        },
      },
    ],
  };
};

/**
 * pin3 spans -395 to 15 and slides left up to 370, so its end passes lock2 at -125 after 140 and
 * lock1 at -310 after 325. pin4 at x 215 divides the passage, with flash3 to its left and flash1
 * to its right. Showing the second heat panel takes both a higher opacity on heat and clearing
 * hidden on spread.
 */
export default level(
  pass_31,
  [
    plant('weed', [-590, 212], 110),
    plant('coral', [150, 152], 84),
    plant('weed', [720, 152], 110),
    rock({
      blocks: [
        [-675, -110, 40, 225],
        [0, -110, 835, 160],
        [290, 60, 545, 340],
        [285, -350, 565, -60],
      ],
      rooms: [hot, way, larder, cellar],
    }),
    vent([-562, FLOOR], 'jet1', 150),
    vent([-218, FLOOR], 'jet2', 150),
    {
      name: 'heat',
      opacity: 0,
      children: [glow('near', -625, -125, 30), { ...glow('spread', -125, 10, 0), hidden: true }],
    },
    { name: 'battery', at: [425, -255], size: [120, 80], look: 'own/sea-battery' },
    live('current', [350, -240, 500, -170], false),
    live('flash1', [240, -50, 770, 100]),
    live('flash2', [355, 150, 480, 280]),
    live('flash3', [-10, -50, 200, 100]),
    foodNode([417, 182]),
    sharkNode([478, 25], 'left'),
    { name: 'box' },
    upright('pin1', -310, FLOOR - 6, 290, 355),
    upright('pin2', -125, FLOOR - 6, 290, 355),
    pin({ name: 'pin3', at: [-190, 200], length: 410, ring: 'left', limits: [-370, 0] }),
    pin({ name: 'pin4', at: [215, 110], length: 346, ring: 'top', limits: [0, 365] }),
    pin({
      name: 'pin5',
      opens: [[362, 90, 472, 180]],
      at: [470, 130],
      length: 250,
      ring: 'right',
      limits: [0, 325],
      pace: 2.6,
    }),
    pin({ name: 'pin6', opens: [[398, -190, 452, -35]], at: [490, -112], length: 200, ring: 'right', limits: [0, 90] }),
    padlock('lock1', [-310, 200]),
    padlock('lock2', [-125, 200]),
  ],
  { at: [30, -110] },
);
