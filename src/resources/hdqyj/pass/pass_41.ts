/*
 * Lays out a stage where a stone, a plank and a pit share one column, and a row of pins is tied
 * together by lock colours. Helper nodes are built first, then everything goes to level in a
 * single list with pass_41. Several coordinates are repeated by hand across rooms, planks, pins
 * and locks, so a change to one usually needs a matching change to its neighbours.
 */
import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, keys, padlock, plant, saw, stone } from '../../../hdqyj/kit/things.ts';
import { pass_41 } from '../../../hdqyj/pass/pass_41.ts';

const floor: Box = [-735, -352, 545, -225];
const wayOut: Box = [262, -176, 862, -36];
/**
 * Its top at -330 lies 22 above the bottom of floor at -352, so the pit opens straight into it.
 * Its centre, x = -273, is also the x of the stone and the whole plank.
 */
const pit: Box = [-326, -545, -220, -330];

/**
 * The whole plank and its two hidden halves cover nearly the same span: 136 wide at -273 gives
 * -341 to -205, while the halves give -340 to -274 and -272 to -206. Moving the plank means moving
 * all three.
 */
const plank = (name: string, x: number, width: number, hidden = false): NodeData => ({
  name,
  at: [x, -152],
  size: [width, 26],
  hidden,
  look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 7 },
});

/**
 * The local name parts holds the saw's child nodes, not its parts property. Taking children out of
 * the rest lets the node below keep only the first child, and the default [] keeps slice working
 * when the saw has none.
 */
const { children: parts = [], ...blade } = saw([-146, -213]);

/**
 * Colours pair pins with locks: pin2 matches lock3 beside pin3, pin3 matches lock4 on pin4's x of
 * 592, and pin4 matches lock5 on pin5's x of 656. A colour edited in one place breaks its pair.
 */
export default level(
  pass_41,
  [
    plant('weed', [-640, -182], 120),
    plant('coral', [-30, -182], 80),
    plant('weed', [330, 10], 120),
    rock({
      blocks: [
        [-575, -250, -165, 375],
        [-780, -395, 600, -180],
        [-215, -250, -48, 25],
        [215, -395, 905, 12],
        [-370, -590, -176, -350],
      ],
      rooms: [
        floor,
        pit,
        wayOut,
        [-525, 178, -212, 330],
        [-525, 2, -226, 126],
        [-326, -260, -226, 40],
        [-200, -260, -92, -22],
      ],
      slots: [
        [-590, 126, -150, 178],
        [225, -222, 515, -182],
      ],
    }),
    exit([782, -106]),
    foodNode([710, -112]),
    { ...blade, scale: 0.85, parts: [use(BoxCollider, { width: 24, height: 90 })], children: parts.slice(0, 1) },
    plank('board', -273, 136),
    plank('half1', -307, 66, true),
    plank('half2', -239, 66, true),
    stone([-273, 226]),
    sharkNode([-650, -291], 'right'),
    {
      name: 'cage',
      at: [-556, -288],
      children: [-17, 17].map((x) => ({
        name: 'bar',
        at: [x, 0],
        size: [22, 134],
        look: { draw: 'box', fill: ['#ffdd8a', '#f4a259'], radius: 8 },
      })),
    },
    { name: 'box' },
    slider({
      name: 'pin0',
      opens: [
        [-512, 96, -412, 210],
        [-323, 96, -223, 210],
      ],
      at: [-373, 152],
      length: 570,
      sockets: [-250, 250],
    }),
    pin({ name: 'pin1', at: [-10, -310], length: 190, ring: 'bottom', limits: [-250, 0] }),
    pin({ name: 'pin2', opensLock: '#9be7c4', at: [528, -62], length: 236, ring: 'top', limits: [0, 260] }),
    pin({
      name: 'pin3',
      opensLock: '#ff9fb2',
      opens: [[268, -240, 492, -150]],
      at: [365, -202],
      length: 300,
      ring: 'left',
      limits: [-350, 0],
      pace: 1.9,
    }),
    pin({ name: 'pin4', opensLock: '#9bdcff', at: [592, -62], length: 236, ring: 'top', limits: [0, 270] }),
    pin({ name: 'pin5', at: [656, -62], length: 236, ring: 'top', limits: [0, 320] }),
    padlock('lock1', [-10, -320]),
    padlock('lock3', [300, -202], false, '#9be7c4'),
    padlock('lock4', [592, -46], false, '#ff9fb2'),
    padlock('lock5', [656, -46], false, '#9bdcff'),
    keys([12, -98], 1),
  ],
  { at: [0, 60], scale: 0.9 },
);
