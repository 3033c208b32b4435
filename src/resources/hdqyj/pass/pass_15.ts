/*
 * Lays out the pass_15 level, in which the food is a physics body: it carries a RigidBody and a
 * round solid, and separate solid boxes give it surfaces to meet inside the rock. The scene hangs
 * from a single world node. A poison tank at the top left spills through one shaft into the long
 * corridor at the bottom, while the food starts in a chamber beside it and is held back by pin2.
 */
import { CircleSolid, RigidBody } from '../../../engine/bodies.ts';
import { BoxCollider, CircleCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { food } from '../../../hdqyj/food.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { lever, slider, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { bait, blade, exit, foodNode, keys, plant, solid } from '../../../hdqyj/kit/things.ts';
import { basin, stream } from '../../../hdqyj/kit/water.ts';
import { pass_15 } from '../../../hdqyj/pass/pass_15.ts';
import { WallCollsion } from '../../../hdqyj/WallCollsion.ts';

/**
 * Top of the corridor ground, from which the sills, exit, floor solid and stream ends are
 * measured. A sill 26 high is centred at -250 + 13 = -237, so its base rests on the ground. The
 * upright pins use a literal -255 and the bait a literal -180, so they do not follow a change
 * here.
 */
const FLOOR = -250;
const corridor: Box = [-850, FLOOR, 805, -95];
/**
 * The shaft below reaches up to y 160, 28 past this floor at 132, so the two cavities merge. The
 * spills share that shaft: spillLeft keeps to x -186 to -140 and spillRight to -132 to -86, either
 * side of its middle at -136.
 */
const tank: Box = [-300, 132, -72, 240];

/** A stone on the ground that the food does not get past. */
const sill = (x: number, height: number): NodeData => ({
  name: 'sill',
  at: [x, FLOOR + height / 2],
  size: [36, height],
  look: { draw: 'box', fill: '#7485b8', radius: 10, line: 4 },
  children: [solid([-15, -height / 2, 15, height / 2])],
});

/**
 * Keys written after a spread win, so the food's and second sill's parts replace any parts in the
 * spread node. That sill's collider is 90 wide and shifted 45 left, covering x 150 to 240, the
 * ground just before the stone. The solid on pin2 spans x -60 - 130 = -190 to 70 at the start, so
 * it lies under both the poison shaft and the food's opening at -26 to 66; sliding the pin affects
 * both.
 */
export default level(
  pass_15,
  [
    {
      name: 'world',
      children: [
        plant('weed', [-460, -50], 120),
        plant('coral', [470, -50], 90),
        rock({
          blocks: [
            [-900, -300, 855, -40],
            [-900, -300, -650, 230],
            [-345, -150, 270, 290],
          ],
          rooms: [
            corridor,
            [-850, -200, -690, 180],
            tank,
            [-44, 132, 86, 240],
            [-30, -40, 226, 80],
            [-190, -130, -82, 160],
            [138, -130, 226, 10],
          ],
          slots: [[-340, 84, 180, 128]],
        }),
        solid([-60, -70, 130, -40]),
        solid([-60, -70, -30, 84]),
        solid([226, -110, 256, 240]),
        solid([68, 84, 226, 128]),
        solid([-72, 128, -44, 260]),
        solid([86, 128, 114, 260]),
        solid([-850, FLOOR - 30, 805, FLOOR]),
        basin('tank', tank, 0.7, { kind: 'poison' }),
        stream(
          'spillLeft',
          'poison',
          ['top', -186, FLOOR, -140, 170],
          ['left', -190, FLOOR, -120, FLOOR + 60],
          ['right', -330, FLOOR, -190, FLOOR + 60],
        ),
        stream('spillRight', 'poison', ['top', -132, FLOOR, -86, 170], ['right', -330, FLOOR, -86, FLOOR + 60]),
        exit([745, FLOOR + 68]),
        bait([505, -180], 64),
        sill(140, 26),
        {
          ...sill(240, 44),
          parts: [use(WallCollsion), use(BoxCollider, { width: 90, height: 60, offset: { x: -45, y: 0 } })],
        },
        {
          ...foodNode([20, 172]),
          parts: [
            use(food),
            use(CircleCollider, { size: 30, group: 'foodstuff' }),
            use(CircleSolid, { size: 30 }),
            use(RigidBody),
          ],
        },
        { ...blade([-765, 125], { settime: 8, time: 36, d: 240 }), hidden: false },
        {
          name: 'tilted',
          at: [100, -12],
          rotation: -12,
          children: [lever('pin3', [0, 0], [solid([-112, -10, 0, 10])], -30)],
        },
        { name: 'box' },
        upright('pin1', -560, -255, 9, 310),
        slider({
          name: 'pin2',
          opens: [[-26, 50, 66, 160]],
          at: [-60, 106],
          length: 260,
          sockets: [-96, 96],
          children: [solid([-130, -22, 130, 22])],
        }),
        upright('pin4', 335, -255, 9, 310),
        keys([170, 345], 1),
      ],
    },
  ],
  { at: [560, 0], scale: 0.9 },
);
