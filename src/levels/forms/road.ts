import type { ComponentClass } from '../../engine/component.ts';
import { RED, type Shape } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import type { CarLevel } from './car.ts';
import { type Extra, GREEN, level, tap, thing, type Words } from './scene.ts';

type Spot = readonly [number, number];

/** The height at which a car's middle stands on the road. */
const CAR_Y = -192;
export const WHEEL: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#321b41', stroke: null }, size: [68, 68] },
    { look: { draw: 'circle', fill: '#f4f4f4', stroke: null }, size: [34, 34] },
    { look: { draw: 'box', fill: '#9b9b9b', stroke: null, radius: 2 }, size: [30, 8] },
    { look: { draw: 'box', fill: '#9b9b9b', stroke: null, radius: 2 }, size: [8, 30] },
  ],
};

/** Reaches past the edges of long and of wide screens. */
export const GROUND: Spot = [1120, 620];
export const ROAD: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 4, fill: '#e5c394' }, size: GROUND },
    { look: { draw: 'box', radius: 4, fill: '#8d84a0' }, size: [GROUND[0], 62], at: [0, 279] },
    ...[-495, -330, -165, 0, 165, 330, 495].map(
      (x) =>
        ({ look: { draw: 'box', radius: 3, fill: '#fff6dc', stroke: null }, size: [80, 8], at: [x, 279] }) as const,
    ),
  ],
};

export const SIGN: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 4, fill: '#b8b0c8', line: 4 }, size: [18, 150], at: [0, -25] },
    { look: { draw: 'circle', fill: RED }, size: [106, 106], at: [0, 47] },
    { look: { draw: 'text', lines: ['停'], size: 62, color: '#fff' }, size: [90, 90], at: [0, 47] },
  ],
};

const START: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: GREEN, radius: 30 }, size: [126, 70], at: [-14, -16] },
    { look: { draw: 'text', lines: ['出发'], size: 40 }, size: [126, 70], at: [-14, -16] },
  ],
};

interface Places {
  stone?: NodeData;
  start?: number;
  stop?: number;
  ground?: NodeData;
  /** Behind the stone. */
  under?: NodeData;
  /** How far behind the car's place its middle lies. */
  back?: number;
  /** The car itself hears the fingers, not its button. */
  byHand?: boolean;
}

export const stone = (at: Spot = [77, -240], rest: Partial<NodeData> = {}): NodeData =>
  thing('stone', at, 'rock', 150, rest);

/** A car, a stone, a stop sign, and the road that they stand on. */
export function roadThings(places: Places = {}): NodeData[] {
  const { start = -225, stop = 290, stone: rock = stone(), back = 0, byHand, under } = places;
  const wheel = (i: number, x: number) => thing(`wheel${i}`, [x - back, -67], WHEEL, 68);
  return [
    { name: 'start', at: [start, CAR_Y] },
    { name: 'stonePos', at: rock.at },
    thing('guidepost', [stop, CAR_Y], SIGN, [110, 200]),
    ...(under ? [under] : []),
    rock,
    thing('car', [start, CAR_Y], 'own/car-body', [260, 200], {
      anchor: [0.5 + back / 260, 0.5],
      children: [
        wheel(1, -60),
        wheel(2, 70),
        thing('btn', [-back, 0], START, [256, 196], { click: byHand ? undefined : tap('onCarBtn') }),
      ],
    }),
    places.ground ?? thing('ground', [0, -598], ROAD, GROUND),
  ];
}

export const carLevel = (
  type: ComponentClass<CarLevel>,
  words: Words,
  things: NodeData[],
  places?: Places,
  extra?: Extra,
): ReturnType<typeof level> => level(type, words, [...roadThings(places), ...things], extra);
