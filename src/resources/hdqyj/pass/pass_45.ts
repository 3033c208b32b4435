/*
 * Lays out a stage whose separate chambers are linked by portals in three colours, with two wide
 * boards that slide up or down. The door helper adds colliders to a portal, and the board helper
 * derives size, anchor, limits and child positions from one side value. No pin here has an opening
 * box, so chambers connect only where their boxes overlap or through portals. All of it is passed
 * to level with pass_45.
 */
import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { fistNode, keyBubble, portal } from '../../../hdqyj/kit/machines.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, keys, plant } from '../../../hdqyj/kit/things.ts';
import { organ_1 } from '../../../hdqyj/organ_1.ts';
import { PortalCollider } from '../../../hdqyj/PortalCollider.ts';
import { pass_45 } from '../../../hdqyj/pass/pass_45.ts';

/**
 * Blue marks A and D, green marks C and E, and red marks three portals: B, F and G.
 */
const [BLUE, GREEN, RED] = ['#7fb8ff', '#9be7c4', '#f4727a'];

/**
 * The parts list comes after the spread, so it replaces whatever parts portal supplies instead of
 * adding to them. The letter completes the node name, as in portalA.
 */
const door = (letter: string, at: readonly [number, number], color: string): NodeData => ({
  ...portal(`portal${letter}`, at, color),
  parts: [use(PortalCollider), use(BoxCollider, { width: 10, height: 34 })],
});

/** A wide board with its ring above or below. */
const board = (name: string, at: readonly [number, number], width: number, side: 1 | -1): NodeData => {
  // Rod length from the board's centre line. With the 26-high board the node is 206 + 26 = 232
  // high, and the gou child sits at 206 - 31 = 175 towards the ring.
  const length = 206;
  // Used with opposite signs so the board moves away from its ring: side 1 gives limits -125 to 0,
  // side -1 gives 0 to 125.
  const travel = 125;
  // The anchor puts the origin on the board's centre line whichever way the rod points: 13 / 232
  // for side 1 and 219 / 232 for side -1. Without it the box would be off from its children, which
  // are placed from that line.
  return {
    name,
    at,
    size: [width, length + 26],
    anchor: [0.5, side > 0 ? 13 / (length + 26) : (length + 13) / (length + 26)],
    parts: [
      use(organ_1, {
        NAME: name,
        MOVE_TYPE: 'y',
        MOVE_LIMIT_MIN: side > 0 ? -travel : 0,
        MOVE_LIMIT_MAX: side > 0 ? 0 : travel,
      }),
    ],
    children: [
      { name: 'bar', at: [0, (side * length) / 2], size: [62, length], scale: [1, -side], look: { draw: 'pin' } },
      { name: 'board', size: [width, 26], look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 9 } },
      { name: 'gou', at: [0, side * (length - 31)] },
    ],
  };
};

/**
 * Overlaps no other room, which leaves portals E and F, near its two ends, as its links.
 */
const long: Box = [-355, 18, 390, 138];
const lair: Box = [-355, -137, 320, -17];

/**
 * The fist, pin3, the small shaft and the shark all line up on x = -55. That shaft's top at -120
 * passes the lair's bottom at -137, so it opens into the lair.
 */
export default level(
  pass_45,
  [
    plant('weed', [150, 176], 130),
    plant('coral', [330, 176], 100),
    rock({
      blocks: [
        [-390, 100, 80, 478],
        [-390, -535, 552, 178],
      ],
      rooms: [
        [-345, 173, 40, 438],
        long,
        lair,
        [165, -437, 517, -172],
        [-105, -330, -5, -120],
        [-345, -480, -165, -310],
      ],
      slots: [
        [98, -500, 152, -120],
        [-85, -510, -25, -320],
        [358, -528, 418, -420],
      ],
      sandy: [lair],
    }),
    plant('star', [420, -70], 50),
    door('A', [-20, 358], BLUE),
    door('B', [-20, 233], RED),
    door('C', [215, -232], GREEN),
    door('D', [215, -357], BLUE),
    door('E', [-292, 78], GREEN),
    door('F', [335, 78], RED),
    door('G', [-292, -77], RED),
    exit([262, -68]),
    foodNode([190, -80]),
    keyBubble([-160, 78], 1),
    fistNode([-55, -261], 50, 180),
    sharkNode([-55, -77], 'left'),
    { name: 'box' },
    board('pin1', [-205, 408], 270, 1),
    board('pin2', [388, -407], 236, -1),
    slider({ name: 'pin3', at: [-55, -422], length: 140, sockets: [36, -36], stands: true }),
    pin({ name: 'pin4', at: [125, -112], length: 190, ring: 'bottom', limits: [-270, 0] }),
    keys([-255, -396], 0),
  ],
  { at: [-63, 0], scale: 0.785 },
);
