/*
 * Lays out the pass_2 level as a drop for the food: a channel at the top, a room in the middle and
 * the way out below. The food is given a box solid and a RigidBody, so solid boxes trace the
 * floors it can rest on, and the three pins carry solids too. Poison has three routes: two come
 * down the side shafts under the jars, and the third goes through the jg3 opening into the way
 * out.
 */
import { BoxSolid, RigidBody } from '../../../engine/bodies.ts';
import { use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { lever, pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, hand, keys, plant, solid } from '../../../hdqyj/kit/things.ts';
import { bubbles, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_2 } from '../../../hdqyj/pass/pass_2.ts';

/**
 * The solids along this floor leave x -205 to -91 free, exactly the width of the jg3 opening. The
 * solid on jg3 bridges that gap, and its top at -208 + 18 = -190 is flush with the floor.
 */
const room: Box = [-270, -190, 405, 60];
const wayOut: Box = [-270, -352, 60, -226];

/**
 * Kept in a constant because its own parts are read again below, where the solid and body are
 * added to them instead of replacing them.
 */
const food = foodNode([-55, 172]);

/** The food can lie on it. */
const lastPin = pin({
  name: 'jg3',
  opens: [[-205, -260, -91, -150]],
  at: [-50, -208],
  length: 370,
  ring: 'right',
  limits: [0, 200],
});

/**
 * The channel's floor solids leave a gap from x -110 to 0, matching jg2's second opening, with the
 * food above its middle at -55. At the start jg2's solid covers x -120 to 130 and tops out at y
 * 144; the food's 52 box reaches down to 172 - 26 = 146, so it begins just above the pin. Changing
 * the gap means changing the solids, the opening and this pin together.
 */
export default level(pass_2, [
  plant('weed', [-250, 196], 110),
  plant('coral', [340, 196], 84),
  rock({
    blocks: [
      [-318, -255, 455, 205],
      [-318, -400, 112, -100],
      [-180, -100, 70, 255],
    ],
    rooms: [room, wayOut, [-262, 98, 415, 168], [-255, 20, -205, 140], [365, 20, 405, 140]],
    sandy: [wayOut],
    slots: [[-235, -228, 330, -188]],
  }),
  plant('star', [428, -60], 44),
  flowing(
    'poison',
    [
      [
        ['top', -250, -190, -210, 100],
        ['bottom', -270, -190, 405, -60],
      ],
      [
        ['top', 367, -190, 403, 100],
        ['bottom', -270, -190, 405, -60],
      ],
      [
        ['top', -200, -340, -96, -170],
        ['bottom', -270, -352, 60, -250],
      ],
    ],
    { kind: 'poison', full: [] },
  ),
  bubbles('duye', [-270, -190, 405, -50]),
  { name: 'jar1', at: [-230, 134], size: [60, 75], look: 'own/sea-jar' },
  { name: 'jar2', at: [386, 134], size: [60, 75], look: 'own/sea-jar' },
  exit([-232, -290]),
  solid([-300, 60, -110, 98]),
  solid([0, 60, 450, 98]),
  solid([-300, -230, -205, -190]),
  solid([-91, -230, 450, -190]),
  solid([-300, -400, 100, -352]),
  // Keeps the food where she swims.
  plant('coral', [-246, -192], 58),
  solid([-300, -230, -232, -140]),
  { ...food, parts: [...(food.parts ?? []), use(BoxSolid, { width: 52, height: 52 }), use(RigidBody)] },
  {
    name: 'tilted',
    at: [32, 40],
    rotation: -30,
    children: [lever('jg1', [0, 0], [solid([-110, -10, 0, 10])])],
  },
  { name: 'box' },
  slider({
    name: 'jg2',
    opens: [
      [-118, 98, 8, 216],
      [-110, 20, 0, 140],
    ],
    at: [5, 122],
    length: 250,
    sockets: [-92, 92],
    children: [solid([-125, -22, 125, 22])],
  }),
  { ...lastPin, children: [...(lastPin.children ?? []), solid([-185, -10, 150, 18])] },
  keys([150, 285], 1),
  hand('shouzhi', [150, 285]),
]);
