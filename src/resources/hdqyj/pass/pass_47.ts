/*
 * Builds a stage where lava can meet water in two places: a crater above the long lane, and a tank
 * above a furnace. The crater, tank and furnace boxes each serve as both a carved room and a
 * basin, so the liquid matches its hollow. Hidden nodes for the cooled lump, crust and glow are
 * part of the list from the start, next to the pins, saws and flows. Everything is passed to level
 * with pass_47.
 */
import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { keyBubble } from '../../../hdqyj/kit/machines.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, keys, plant, saw, stone, teeth } from '../../../hdqyj/kit/things.ts';
import { basin, flowing, steam } from '../../../hdqyj/kit/water.ts';
import { pass_47 } from '../../../hdqyj/pass/pass_47.ts';

/**
 * The lane's floor at 75 lies below the tops of both saw shafts at 100, so they open into it. The
 * saws at x = -40 and 210 are centred on those shafts.
 */
const lane: Box = [-365, 75, 1055, 205];
/**
 * Centred on x = 675, like the lava stream and the hidden lump below. pin3's opening, 190 to 310,
 * bridges the rock between the lane's ceiling at 205 and this box's bottom at 295.
 */
const crater: Box = [600, 295, 750, 395];
/**
 * pin7's opening runs from -330 to -100 and so joins the furnace's top at -310 to this tank's
 * bottom at -115; the shower strip lies within its width.
 */
const tank: Box = [440, -115, 560, 15];
/**
 * Holds the exit and the food. pin5's opening connects it to the lane, while a smaller room from
 * -325 to -235 overlaps both it and the furnace, and pin6 crosses there.
 */
const below: Box = [600, -250, 1055, -115];
/**
 * The hidden crust is sized by hand to fill it: 614 wide around x = 747 spans 440 to 1054, against
 * 440 to 1055 here. It does not follow if this box changes.
 */
const furnace: Box = [440, -420, 1055, -310];

/** A saw without its groove: it has a shaft to hide in. */
const wheel = (x: number, y: number): NodeData => {
  // Separating children from the rest stops the saw's full set being copied by the spread; the
  // default [] covers a saw without children.
  const { children = [], ...blade } = saw([x, y]);
  // The new collider list replaces any that came with the saw, and only the first child is kept.
  return { ...blade, parts: [use(BoxCollider, { width: 40, height: 100 })], children: children.slice(0, 1) };
};

/**
 * The lump reuses a stone node but overrides its name and size, hides it and empties its parts, so
 * it starts with no components from that list. At 112 high around y = 132 its underside is at 76,
 * just above the lane floor.
 */
export default level(
  pass_47,
  [
    plant('weed', [60, 248], 120),
    plant('coral', [200, 248], 84),
    rock({
      blocks: [
        [-410, 30, 1110, 250],
        [-410, 30, -80, 335],
        [-115, -100, 285, 100],
        [555, 150, 795, 440],
        [895, 150, 1085, 425],
        [395, -465, 1110, 100],
      ],
      rooms: [
        lane,
        [-98, -60, 18, 100],
        [152, -60, 268, 100],
        crater,
        [930, 190, 1050, 380],
        below,
        tank,
        [720, -325, 1000, -235],
        furnace,
      ],
      slots: [
        [-330, 240, -20, 296],
        [570, 238, 790, 286],
        [850, 12, 1130, 66],
        [640, -300, 1130, -256],
        [420, -168, 570, -124],
      ],
    }),
    basin('crater', crater, 0.8, { kind: 'lava' }),
    flowing('stream', [[['top', 652, 80, 698, 330]]], { kind: 'lava', full: [], pace: 5 }),
    flowing('spill', [[['right', 300, 75, 820, 130]]], { kind: 'lava', full: [] }),
    basin('tank', tank, 0.8),
    basin('magma', furnace, 0.75, { kind: 'lava' }),
    flowing('shower', [[['top', 478, -345, 522, -90]]], { full: [], pace: 5 }),
    {
      name: 'crust',
      at: [747, -376],
      size: [614, 84],
      hidden: true,
      look: { draw: 'box', fill: ['#8a7f86', '#5f565e'], radius: 26 },
    },
    steam([500, -300]),
    wheel(-40, 112),
    wheel(210, 4),
    { ...teeth('knife', [990, 330]), parts: [use(BoxCollider, { width: 110, height: 64 })] },
    keyBubble([340, 140], 1),
    exit([650, -182]),
    foodNode([830, -190]),
    sharkNode([965, 140], 'left'),
    { ...stone([675, 132]), name: 'lump', size: [190, 112], hidden: true, parts: [] },
    { name: 'box' },
    {
      name: 'press',
      at: [-286, 268],
      children: [{ name: 'button', size: [34, 40], look: { draw: 'box', fill: '#e63946', radius: 10 } }],
    },
    slider({ name: 'pin1', at: [-190, 268], length: 142, sockets: [-38, 38] }),
    pin({ name: 'pin2', at: [-130, 110], length: 222, ring: 'bottom', limits: [-180, 0] }),
    pin({ name: 'pin3', opens: [[640, 190, 710, 310]], at: [640, 262], length: 200, ring: 'left', limits: [-110, 0] }),
    pin({ name: 'pin4', at: [845, 184], length: 230, ring: 'top', limits: [0, 180] }),
    slider({ name: 'pin5', opens: [[935, -130, 1045, 90]], at: [985, 39], length: 250, sockets: [90] }),
    pin({ name: 'pin6', at: [845, -278], length: 360, ring: 'left', limits: [0, 390] }),
    pin({
      name: 'pin7',
      opens: [[465, -330, 535, -100]],
      at: [470, -146],
      length: 170,
      ring: 'left',
      limits: [-75, 0],
    }),
    keys([350, 332], 1),
    {
      name: 'glow',
      at: [700, 0],
      size: [2400, 1700],
      opacity: 0,
      hidden: true,
      look: { draw: 'box', fill: '#ff3b1f', stroke: null },
    },
  ],
  { scale: 0.82 },
);
