/*
 * Builds the wide scene for pass_32 inside one world node, so the whole layout can be moved as a
 * unit. Lava can leave the lake through two openings, one on each side of pin3, and sand can drop
 * from a store into the room below it. Knives hang in two shafts along the corridor between these
 * places. The floor height is shared by the rooms, the lava paths and the pins that stand in the
 * corridor.
 */
import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant, teeth } from '../../../hdqyj/kit/things.ts';
import { basin, stream } from '../../../hdqyj/kit/water.ts';
import { pass_32 } from '../../../hdqyj/pass/pass_32.ts';

const FLOOR = -150;
const lake: Box = [-800, 72, -580, 160];
const store: Box = [460, 48, 640, 104];

/**
 * The pin reaches from 74 below the floor up to top, and reach is how far it may sink. For pin3,
 * top 10 gives length 234 centred at -107; sinking 210 puts its upper end at -200, which is 50
 * under the floor.
 */
const hanging = (name: string, x: number, top: number, reach: number): NodeData =>
  pin({ name, at: [x, (top + FLOOR - 74) / 2], length: top - FLOOR + 74, ring: 'bottom', limits: [-reach, 0] });
/**
 * The parts come after the spread, so they replace any that teeth returns, leaving the box
 * collider as the part of this node.
 */
const blade = (x: number, y: number): NodeData => ({
  ...teeth('knife', [x, y]),
  parts: [use(BoxCollider, { width: 110, height: 64 })],
});

/**
 * Child positions are relative to world, so a child at x -690 lies at -310 in the parent's
 * coordinates. The floor legs of lava1 and lava2 end at -694 and start at -686, on either side of
 * pin3 at -690; move all three together. The crust, 216 wide and centred at -578, covers the floor
 * leg of lava2 exactly, from -686 to -470. The slot from y 0 to 30 is centred on pin8 at 15, and
 * the sand fall runs inside that pin's opening.
 */
export default level(
  pass_32,
  [
    {
      name: 'world',
      at: [380, 0],
      children: [
        plant('weed', [-900, 46], 110),
        plant('coral', [-400, 46], 84),
        plant('weed', [380, 36], 110),
        plant('coral', [960, 350], 84),
        rock({
          blocks: [
            [-985, -200, 840, 50],
            [-850, 0, -530, 210],
            [-220, 0, 10, 320],
            [105, 0, 335, 370],
            [410, -355, 840, 155],
            [590, -100, 840, 350],
            [590, 125, 1055, 350],
          ],
          rooms: [
            [-940, FLOOR, 440, 5],
            [330, FLOOR, 785, -14],
            lake,
            [-175, -40, -35, 275],
            [150, -40, 290, 325],
            store,
            [540, -310, 785, -60],
            [640, 176, 1010, 305],
          ],
          slots: [[300, 0, 665, 30]],
        }),
        basin('lake', lake, 0.8, { kind: 'lava' }),
        stream('lava1', 'lava', ['top', -786, FLOOR, -744, 100], ['right', -936, FLOOR, -694, -100]),
        stream('lava2', 'lava', ['top', -636, FLOOR, -594, 100], ['left', -686, FLOOR, -470, -100]),
        foodNode([712, -235]),
        foodNode([950, 234]),
        { name: 'first', children: [sharkNode([-550, -68], 'left')] },
        {
          name: 'crust',
          at: [-578, -130],
          size: [216, 40],
          opacity: 0,
          look: { draw: 'box', fill: ['#8a7f86', '#5f565e'], radius: 14 },
        },
        blade(-105, 116),
        blade(220, 170),
        { name: 'second', children: [sharkNode([712, 234], 'left')] },
        basin('heap', store, 0.9, { kind: 'sand' }),
        stream('sand', 'sand', ['top', 548, -290, 592, 70]),
        basin('dune', [544, -307, 781, -200], 0, { kind: 'sand' }),
        { name: 'box' },
        pin({
          name: 'pin1',
          opens: [[-790, -20, -740, 100]],
          at: [-798, 38],
          length: 132,
          ring: 'left',
          limits: [-62, 0],
        }),
        pin({
          name: 'pin2',
          opens: [[-640, -20, -590, 100]],
          at: [-582, 38],
          length: 132,
          ring: 'right',
          limits: [0, 62],
        }),
        hanging('pin3', -690, 10, 210),
        upright('pin4', 55, FLOOR - 5, 130, 430, 2.6),
        hanging('pin5', 492, -10, 190),
        pin({
          name: 'pin6',
          opens: [[655, -100, 772, 200]],
          at: [680, 140],
          length: 200,
          ring: 'left',
          limits: [-245, 0],
        }),
        upright('pin7', 832, 171, 410, 170),
        pin({
          name: 'pin8',
          opens: [[540, -40, 600, 80]],
          at: [560, 15],
          length: 220,
          ring: 'right',
          limits: [-305, 0],
          pace: 2,
        }),
      ],
    },
  ],
  { at: [0, -30] },
);
