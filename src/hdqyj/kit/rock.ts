import { INK, type Layer, type Spots } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';

export type Spot = readonly [x: number, y: number];
/** Left, bottom, right, top. */
export type Box = readonly [number, number, number, number];

/** A room of any shape. */
export type Hollow = Box | Spots;

interface Rock {
  /** Blocks that grow into one rock. */
  blocks: readonly Box[];
  /** Hollows in it; those that overlap are one. */
  rooms: readonly Hollow[];
  /** Grooves that pins run in. */
  slots?: readonly Hollow[];
  /** Rooms with sand on their floor. */
  sandy?: readonly Box[];
  /** Where a room opens to the sea. */
  mouths?: readonly (readonly ['left' | 'top' | 'right' | 'bottom', ...Box])[];
}

const STONE = '#7485b8';
const LIGHT = '#8e9ecb';
const DARK = '#4b5889';
const GROOVE = '#46527f';
const WATER = '#c4eefa';
const EDGE = 6;
const SAND = 42;

const isBox = (room: Hollow): room is Box => typeof room[0] === 'number';

interface RockData extends NodeData {
  cave: Rock;
}

/** The rock of a level with its rooms; the level opens it under its pins. */
export const rock = (cave: Rock): RockData => ({ name: 'rock', cave });

export const isRock = (node: NodeData): node is RockData => 'cave' in node;

/** Drawn as one picture. */
export function carve({ cave }: RockData, openings: readonly Hollow[]): NodeData {
  const { blocks, slots = [], sandy = [], mouths = [] } = cave;
  const rooms = [...cave.rooms, ...openings];
  const outer = blocks.reduce((a, b) => [
    Math.min(a[0], b[0]),
    Math.min(a[1], b[1]),
    Math.max(a[2], b[2]),
    Math.max(a[3], b[3]),
  ]);
  const middle = [(outer[0] + outer[2]) / 2, (outer[1] + outer[3]) / 2] as const;
  const size = [outer[2] - outer[0] + 60, outer[3] - outer[1] + 60] as const;
  const box = ([left, bottom, right, top]: Box, look: Layer['look'], grow = 0): Layer => ({
    look,
    at: [(left + right) / 2 - middle[0], (bottom + top) / 2 - middle[1]],
    size: [right - left + 2 * grow, top - bottom + 2 * grow],
  });
  const spots = (points: Spots, fill: string, line = 0, round = false): Layer => ({
    look: {
      draw: 'polygon',
      points: points.map(([x, y]) => [x - middle[0], y - middle[1]]),
      round,
      fill,
      stroke: line ? INK : null,
      line,
    },
    size,
  });

  const outlines = blocks.map(rough);
  const layers: Layer[] = [
    ...outlines.map((points) => spots(points, INK, 2 * EDGE, true)),
    ...outlines.map((points) => spots(points, STONE, 0, true)),
    ...blocks
      .flatMap(marks)
      .map((mark) => ({ ...mark, at: [mark.at[0] - middle[0], mark.at[1] - middle[1]] as const })),
    ...slots.map((slot) =>
      isBox(slot) ? box(slot, { draw: 'box', fill: GROOVE, line: 4, radius: 14 }) : spots(soft(slot, 14), GROOVE, 4),
    ),
    ...rooms.map((room) =>
      isBox(room) ? box(room, { draw: 'box', fill: INK, radius: 34 }, EDGE) : spots(soft(room), INK, 2 * EDGE),
    ),
    ...rooms.map((room) =>
      isBox(room) ? box(room, { draw: 'box', fill: WATER, stroke: null, radius: 30 }) : spots(soft(room), WATER),
    ),
    ...rooms
      .filter((room): room is Box => isBox(room) && room[2] - room[0] > 140)
      .map(([left, , , top]) => box([left + 12, top - 52, left + 52, top - 12], SHINE)),
    ...mouths.flatMap(([side, left, bottom, right, top]) => {
      const [wide, high] = side === 'top' || side === 'bottom' ? [EDGE, 0] : [0, EDGE];
      const out = (way: number): Box => [
        left - (side === 'left' ? way : 0),
        bottom - (side === 'bottom' ? way : 0),
        right + (side === 'right' ? way : 0),
        top + (side === 'top' ? way : 0),
      ];
      return [
        box([left - wide, bottom - high, right + wide, top + high], {
          draw: 'box',
          fill: INK,
          stroke: null,
          radius: 2,
        }),
        ...[1, 0.55, 0.35, 0.2].map((opacity, i) => ({
          ...box(out(8 * i), { draw: 'box', fill: WATER, stroke: null, radius: i && 10 }),
          opacity,
        })),
      ];
    }),
    ...sandy.map(([left, bottom, right]) => box([left, bottom, right, bottom + SAND], sand(right - left))),
  ];
  return { name: 'rock', at: middle, size, look: { draw: 'layers', layers } };
}

/** Takes the edge off the corners. */
function soft(points: Spots, radius = 30): Spots {
  return points.flatMap((corner, i) => {
    const towards = ([x, y]: Spot) => {
      const length = Math.hypot(x - corner[0], y - corner[1]);
      const part = Math.min(radius, length / 2) / length;
      return [corner[0] + (x - corner[0]) * part, corner[1] + (y - corner[1]) * part];
    };
    const a = towards(points[(i + points.length - 1) % points.length]);
    const b = towards(points[(i + 1) % points.length]);
    return [0, 0.25, 0.5, 0.75, 1].map((t): [number, number] => {
      const bend = (axis: 0 | 1) => (1 - t) ** 2 * a[axis] + 2 * t * (1 - t) * corner[axis] + t * t * b[axis];
      return [bend(0), bend(1)];
    });
  });
}

function sand(width: number): Layer['look'] {
  const [w, h, r] = [width, SAND, 28];
  const d =
    `M0 16Q${w * 0.2} -6 ${w * 0.42} 10T${w * 0.8} 8T${w} 14` +
    `L${w} ${h - r}Q${w} ${h} ${w - r} ${h}L${r} ${h}Q0 ${h} 0 ${h - r}Z`;
  return { draw: 'path', d, view: [w, h], fill: ['#f9e3b0', '#efca83'], line: 4 };
}

/** Light on the water of a room. */
const SHINE: Layer['look'] = {
  draw: 'line',
  points: [
    [-12, -14],
    [-10, 8],
    [14, 12],
  ],
  round: true,
  stroke: '#ffffff',
  line: 7,
};

/** Uneven, but the same each time. */
const wobble = (i: number): number => Math.sin(i * 12.9898) * 9;

/** A block's outline as if broken by hand. */
function rough([left, bottom, right, top]: Box): Spots {
  const corners = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  return corners.flatMap(([x, y], side) => {
    const [toX, toY] = corners[(side + 1) % 4];
    const steps = Math.max(2, Math.round(Math.hypot(toX - x, toY - y) / 80));
    return Array.from({ length: steps }, (_, i): [number, number] => {
      const part = (i + 0.5) / steps;
      const bend = wobble(side * 20 + i + 1);
      return side % 2 ? [x + bend, y + (toY - y) * part] : [x + (toX - x) * part, y + bend];
    });
  });
}

/** Light spots and cracks near a block's edges. */
function marks([left, bottom, right, top]: Box, block: number) {
  const places: [number, number][] = [
    [left + 34, top - 60],
    [right - 34, top - 150],
    [left + 30, bottom + 110],
    [right - 36, bottom + 50],
    [(left + right) / 2, bottom + 26],
    [(left + right) / 2 + 40, top - 26],
  ];
  return places.map(([x, y], i) => ({
    look: {
      draw: 'line' as const,
      points: i % 2 ? CRACK : GLEAM,
      stroke: i % 2 ? DARK : LIGHT,
      line: i % 2 ? 4 : 7,
      round: !(i % 2),
      seed: i + block,
    },
    at: [x, y] as const,
    size: [44, 44] as const,
    rotation: i * 50 + block * 20,
  }));
}

const CRACK: Spots = [
  [-14, 14],
  [-2, 4],
  [-8, -4],
  [8, -15],
];
const GLEAM: Spots = [
  [-14, -4],
  [-4, 6],
  [12, 6],
];
