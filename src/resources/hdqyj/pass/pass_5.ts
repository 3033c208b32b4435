/*
 * Sets up a tank above a well, with a float over the larder's shaft, a grating at its side and a
 * locked pin before the neighbouring chamber. Open and closed versions of the grating are both in
 * the list, the open one hidden at first. The locked pin is made beforehand so that a padlock can
 * be added to its children, and the list goes to level with pass_5 and no offset or scale.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, keys, padlock, plant, stone } from '../../../hdqyj/kit/things.ts';
import { basin, fall } from '../../../hdqyj/kit/water.ts';
import { pass_5 } from '../../../hdqyj/pass/pass_5.ts';

/**
 * The water basin stops at 200, 15 short of this ceiling. The rock from 90 down to the well's top
 * at 30 is spanned by jg3's two openings, and the two falls lie in line with them.
 */
const tank: Box = [-190, 90, 100, 215];
const well: Box = [-190, -127, 84, 30];
/**
 * The float covers the shaft above: 250 wide at scale 0.45 is 112.5, against a shaft of 106, both
 * centred on x = -127.
 */
const larder: Box = [-215, -330, 44, -195];
const hers: Box = [100, -330, 240, -175];

/** Bars of a grating that stands in the way, or has been pulled up. */
const grating = (name: string, y: number, hidden = false): NodeData => ({
  name,
  at: [-222, y],
  hidden,
  children: [-17, 17].map((x) => ({
    name: 'bar',
    at: [x, 0],
    size: [22, 146],
    look: { draw: 'box', fill: ['#ffdd8a', '#f4a259'], radius: 8 },
  })),
});

/**
 * Limits of 0 and 0 leave the pin a zero-wide range. Its opening, x = 20 to 120, bridges the rock
 * between the larder's right edge at 44 and hers at 100.
 */
const lockedPin = pin({
  name: 'jg1',
  opens: [[20, -310, 120, -200]],
  at: [72, -232],
  length: 190,
  ring: 'top',
  limits: [0, 0],
});

/**
 * The open1 lock is a child of jg1, so its [0, 32] is measured from (72, -232) and lands on (72,
 * -200), the same spot as shut1. The fallback to [] is needed because spreading an undefined
 * children list into an array would throw.
 */
export default level(pass_5, [
  rock({
    blocks: [[-245, -385, 290, 265]],
    rooms: [tank, well, larder, hers, [-180, 190, -100, 255], [-180, -215, -74, -100]],
    mouths: [
      ['left', -248, -330, -180, -195],
      ['top', -180, 200, -100, 262],
    ],
    sandy: [larder, hers],
    slots: [[-230, 35, 300, 86]],
  }),
  plant('star', [258, -40], 44),
  basin('tank', [-190, 90, 100, 200]),
  basin('well', [-190, -127, 84, 0], 0),
  fall('trickle', [-168, -120, -122, 90]),
  fall('gush', [0, -120, 72, 90]),
  grating('shut2', -262),
  grating('open2', -160, true),
  { name: 'chukou', at: [-177, -322] },
  foodNode([-127, -262]),
  {
    name: 'float',
    at: [-127, -128],
    scale: 0.45,
    children: [
      { name: 'cork', size: [250, 110], look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 40, line: 9 } },
    ],
  },
  { ...sharkNode([-318, -280], 'left'), scale: [-1, 1] },
  { name: 'box' },
  { ...lockedPin, children: [...(lockedPin.children ?? []), padlock('open1', [0, 32], true)] },
  pin({ name: 'jg2', at: [-60, 240], length: 240, ring: 'right', limits: [0, 130] }),
  slider({
    name: 'jg3',
    opens: [
      [-172, 10, -118, 110],
      [-14, 10, 86, 110],
    ],
    at: [-52, 62],
    length: 324,
    sockets: [130],
  }),
  slider({ name: 'jg4', at: [-215, 330], length: 130, sockets: [30], stands: true }),
  { ...stone([-140, 300]), scale: 1.5, size: [64, 64] },
  padlock('shut1', [72, -200]),
  keys([180, 320], 2),
]);
