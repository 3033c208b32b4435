/*
 * Sets out chambers linked by coloured portals, with a bomb, a hatch and a hidden explosion shape
 * among them. The bomb is built as a nested node whose children are placed relative to it, while
 * the remaining pieces are written inline in the list passed to level with pass_44. Many pieces
 * work only because they share an x or y, so the rooms, slots and pins should be shifted as a
 * group.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { fistNode, keyBubble, portal } from '../../../hdqyj/kit/machines.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, keys, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { pass_44 } from '../../../hdqyj/pass/pass_44.ts';

/**
 * Marks portal1, portal2 and portal3, which stand in the bomb's chamber, the chamber above the
 * hatch, and the second shark's chamber.
 */
const BLUE = '#7fb8ff';
/**
 * Marks the other two portals: one in the chamber below the hatch, one in the sandy chamber with
 * the exit.
 */
const PINK = '#ff9ec4';

/**
 * The 70-high crate centred on y = 204 has its underside at 169, one above the chamber floor at
 * 168. The stem spans 20 to 60 in the bomb's own coordinates and the crate's top is at 35, so the
 * stem sinks 15 into it and shows no gap.
 */
const bomb: NodeData = {
  name: 'bomb',
  at: [180, 204],
  children: [
    {
      name: 'plunger',
      at: [0, 50],
      children: [
        { name: 'stem', at: [0, -10], size: [12, 40], look: { draw: 'box', fill: '#cfd8e3', radius: 3, line: 4 } },
        { name: 'grip', at: [0, 10], size: [60, 16], look: { draw: 'box', fill: '#cfd8e3', radius: 8, line: 4 } },
      ],
    },
    { name: 'crate', size: [92, 70], look: { draw: 'box', fill: ['#f4622f', '#d13b27'], radius: 10 } },
    { name: 'text', text: { text: 'TNT', size: 34, color: '#fff' } },
  ],
};

/**
 * The bomb, the fist, pin1 and the shaft between them all centre on x = 180. The hatch planks sit
 * 66 either side of -207 and are 132 wide, so they meet in the middle and span -339 to -75. The
 * sandy box repeats the exit chamber's numbers and must be edited along with it.
 */
export default level(
  pass_44,
  [
    rock({
      blocks: [
        [-340, 100, 378, 505],
        [-405, -480, 465, 200],
        [112, 400, 248, 680],
      ],
      rooms: [
        [-292, 168, -137, 462],
        [-88, 345, 60, 462],
        [-88, 168, 330, 312],
        [138, 290, 222, 510],
        [-45, -75, 345, 62],
        [-360, -218, -62, -95],
        [-360, -432, -62, -250],
        [-38, -432, 425, -305],
      ],
      slots: [
        [-144, -100, -84, 498],
        [150, 480, 210, 648],
      ],
      sandy: [[-38, -432, 425, -305]],
    }),
    plant('star', [220, -200], 50),
    plant('coral', [20, 503], 80),
    portal('portal1', [284, 240], BLUE),
    portal('portal2', [-306, -156], BLUE),
    portal('portal3', [10, -9], BLUE),
    portal('portal4', [-301, -350], PINK),
    portal('portal5', [14, -370], PINK),
    {
      name: 'hatch',
      at: [-207, -234],
      children: [-1, 1].map((side) => ({
        name: 'plank',
        at: [side * 66, 0],
        size: [132, 26],
        look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 7 },
      })),
    },
    exit([350, -364]),
    foodNode([190, -372]),
    keyBubble([14, 402]),
    fistNode([180, 415], 45),
    sharkNode([45, 225], 'left'),
    bomb,
    {
      name: 'boom',
      at: [150, 230],
      size: [330, 240],
      hidden: true,
      look: {
        draw: 'path',
        d: 'M95 0L104 44L150 12L126 56L190 62L134 82L170 134L112 104L95 150L78 104L20 134L56 82L0 62L64 56L40 12L86 44Z',
        view: [190, 150],
        fill: ['#ffe066', '#f4622f'],
        line: 4,
      },
    },
    sharkNode([250, -9], 'left'),
    { name: 'box' },
    slider({ name: 'pin1', at: [180, 566], length: 142, sockets: [-35, 35], stands: true }),
    slider({
      name: 'pin2',
      opens: [
        [-150, 180, -70, 300],
        [-150, 352, -70, 455],
      ],
      at: [-114, 290],
      length: 400,
      sockets: [-165, 165],
      stands: true,
    }),
    pin({
      name: 'pin3',
      opens: [[-346, -270, -76, -190]],
      at: [-207, -365],
      length: 240,
      ring: 'bottom',
      limits: [-270, 0],
    }),
    padlock('lock', [-207, -350]),
    keys([-230, 587], 1),
  ],
  { at: [-28, -30], scale: 0.82 },
);
