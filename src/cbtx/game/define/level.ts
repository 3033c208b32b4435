import { node, part } from '../../../engine/bindings.ts';
import { BoxCollider, CircleCollider } from '../../../engine/colliders.ts';
import { LiquidLayer } from '../../../engine/liquids.ts';
import { CREAM, INK, type Layer } from '../../../engine/look/shapes.ts';
import type { Look } from '../../../engine/look/textures.ts';
import { type NodeData, type Prefab, prefab, use } from '../../../engine/scene-data.ts';
import { BaseLevel } from '../BaseLevel.ts';
import { Box } from '../Box.ts';
import { Needle } from '../Needle.ts';
import { PathPoint } from '../PathPoint.ts';
import { Slot } from '../Slot.ts';
import { waterSprite } from '../waterSprite.ts';
import { actorType, guideType, pType } from './GameDefine.ts';

export type Spot = readonly [number, number];
type Size = Spot;

/** Burns from the start, or waits for a tap. */
type FireData = 'pit' | 'lit pit' | 'torch' | 'lit torch';

interface BoxData {
  at: Spot;
  size: Size;
  holds: pType;
  half?: boolean;
  actor: actorType;
  skin: number;
  fire?: FireData;
}

type Way = 'left' | 'right' | 'up' | 'down';

interface PinData {
  at: Spot;
  /** Where it goes. */
  way: Way;
  length?: number;
  /** How far its body reaches past the middle of its pipe: a long one bars the way of other pins. */
  tail?: number;
  /** Stands beside its pipe and closes it once it is pushed in. */
  push?: boolean;
}

export interface LevelData {
  boxes: Record<string, BoxData>;
  /** Each from a jar to where it ends, over corners. Pipes that share a corner are joined there. */
  pipes: (string | Spot)[][];
  pins: Record<string, PinData>;
  /** What solves it, in order: pins to pull, "a in" to push one in, boxes whose fire is lit. */
  guide: string[];
}

const ROOM: Size = [226, 216];
const JAR: Size = [226, 170];

const box = (at: Spot, size: Size, rest: Partial<BoxData>): BoxData => ({
  at,
  size,
  holds: pType.无,
  actor: actorType.no,
  skin: 0,
  ...rest,
});

export const girl = (at: Spot, fire?: FireData): BoxData => box(at, ROOM, { actor: actorType.man, fire });
export const monster = (skin: number, at: Spot, fire?: FireData): BoxData =>
  box(at, ROOM, { actor: actorType.monster, skin, fire });
export const room = (at: Spot, size = ROOM): BoxData => box(at, size, {});
export const jar = (holds: keyof typeof pType, at: Spot, size = JAR): BoxData => box(at, size, { holds: pType[holds] });
/** Half full, with a dragon at its side. */
export const halfJar = (holds: keyof typeof pType, at: Spot, size = JAR): BoxData => ({
  ...jar(holds, at, size),
  half: true,
});

/** A pin that closes a pipe at that place and leaves that way. Without a length it reaches out of the rock. */
export const pull = (way: Way, at: Spot, own: Pick<PinData, 'length' | 'tail'> = {}): PinData => ({ way, at, ...own });

/** A pin to push into an open pipe at that place; its head lies on the other side. */
export const push = (way: Way, at: Spot): PinData => ({ way, at, push: true });

const DIRECTIONS: Record<Way, { angle: number; x: number; y: number }> = {
  right: { angle: 0, x: 1, y: 0 },
  up: { angle: 90, x: 0, y: 1 },
  left: { angle: 180, x: -1, y: 0 },
  down: { angle: 270, x: 0, y: -1 },
};

const PIPE = 32;
const DEEP = 26;
const TAIL = 30;
const HEAD = 55;
/** As it is drawn and touched. */
const RING = 72;
const SLOT = 40;
/** How far a pin to push in ends before the middle of its pipe, and how far it goes. */
const SHORT = 34;
const PUSH = 72;
const BACK: Record<Way, Way> = { left: 'right', right: 'left', up: 'down', down: 'up' };
const WALL = 30;
const SNOW = 18;
const ROCK = ['#a07f68', '#84654f'];
const HOLLOW = '#2a2140';
const LIQUIDS = {
  fireMask: { body: '#ff6b35', streaks: '#ffb545', edge: INK },
  iceMask: { body: '#7fd6f7', streaks: '#cdf2fd', edge: INK },
  poiMask: { body: '#7ed957', streaks: '#bdf590', edge: INK },
};
const EMBLEMS: Partial<Record<pType, string>> = { [pType.火]: 'fire', [pType.冰]: 'snowflake', [pType.毒]: 'skull' };

const BADGE: Size = [82, 82];
const badge = (name: string): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: CREAM, line: 4 }, size: BADGE },
    { look: name, size: [52, 52] },
  ],
});

interface Spring {
  name: string;
  at: Spot;
  next: Set<string>;
  prev: Set<string>;
  source: { kind: pType; back: boolean } | null;
}

/** Where a pipe meets a box, some way inside. */
function mouth({ at, size }: BoxData, [x, y]: Spot): Spot {
  const [dx, dy] = [x - at[0], y - at[1]];
  if (Math.abs(dy) * size[0] > Math.abs(dx) * size[1]) return [x, at[1] + Math.sign(dy) * (size[1] / 2 - DEEP)];
  return [at[0] + Math.sign(dx) * (size[0] / 2 - DEEP), y];
}

/** The stops of a pipe as places; a box next to a box is met straight across. */
export function route({ boxes }: Pick<LevelData, 'boxes'>, pipe: (string | Spot)[]): Spot[] {
  const place = (stop: string | Spot): Spot => {
    if (typeof stop !== 'string') return stop;
    if (!boxes[stop]) throw new Error(`a pipe leads to "${stop}", which is no box`);
    return boxes[stop].at;
  };
  return pipe.map((stop, i) => {
    if (typeof stop !== 'string') return stop;
    return mouth(boxes[stop] ?? place(stop), place(pipe[i ? i - 1 : 1]));
  });
}

function springs(data: LevelData): Spring[] {
  const found = new Map<string, Spring>();
  const spring = (at: Spot): Spring => {
    const key = at.join();
    const one = found.get(key) ?? {
      name: `p${found.size}`,
      at,
      next: new Set<string>(),
      prev: new Set<string>(),
      source: null,
    };
    found.set(key, one);
    return one;
  };
  for (const pipe of data.pipes) {
    const line = route(data, pipe).map(spring);
    line.forEach((one, i) => {
      const stop = pipe[i];
      const kind = typeof stop === 'string' ? data.boxes[stop].holds : pType.无;
      if (kind) one.source = { kind, back: i > 0 };
      if (!i) return;
      const before = line[i - 1];
      one.prev.add(before.name);
      // What runs back from here doesn't come this way again.
      if (!kind) before.next.add(one.name);
    });
  }
  return [...found.values()];
}

function stepsOf(name: string, { guide, pins }: LevelData) {
  const own = guide.flatMap((step, i) => {
    const [key, how] = step.split(' ');
    if (key !== name) return [];
    return [{ tag: i + 1, type: how === 'in' ? guideType.in : key in pins ? guideType.out : guideType.click }];
  });
  return {
    guideTag: own[0]?.tag ?? 0,
    guideType: own[0]?.type ?? guideType.out,
    guideTags: own.slice(1).map(({ tag }) => tag),
    guideTypes: own.slice(1).map(({ type }) => type),
  };
}

/** All boxes that a pipe through that place leads to. */
function endsOf(data: LevelData, [x, y]: Spot): string[] {
  const lines = data.pipes.map((pipe) => route(data, pipe));
  const crossed = data.pipes.filter((_, i) =>
    lines[i].some((b, k) => {
      const a = lines[i][k - 1];
      if (!a) return false;
      const within = (from: number, to: number, at: number) => Math.min(from, to) <= at && at <= Math.max(from, to);
      return within(a[0], b[0], x) && within(a[1], b[1], y);
    }),
  );
  return crossed.flat().filter((stop): stop is string => typeof stop === 'string' && !data.boxes[stop].holds);
}

const STONE = ['#6f5545', '#ad8b73'];

/** Scattered over the rock, each time alike. */
const stones = ([w, h]: Size): Layer[] =>
  Array.from({ length: Math.round((w * h) / 16_000) }, (_, i) => {
    const [x, y] = [(i * 0.618 + 0.13) % 1, (i * 0.414 + 0.21) % 1];
    return {
      look: { draw: 'circle', fill: STONE[i % 2], stroke: null },
      at: [(x - 0.5) * (w - 90), (y - 0.5) * (h - 90)],
      size: [16 + ((i * 7) % 22), 11 + ((i * 5) % 12)],
      rotation: i * 40,
      opacity: 0.55,
    };
  });

/** Lies on the rock and hangs over its edge. */
function snow([w, h]: Size): Layer {
  const drifts = Math.round(w / 62);
  const step = (w - 60) / drifts;
  let d = `M${w - 24} 22Q${w - 40} 6 ${w - 70} 5L70 5Q40 6 24 22Q10 40 30 44`;
  for (let i = 0; i < drifts; i++) d += `q${step / 2} ${i % 3 ? -6 - (i % 2) * 12 : -24} ${step} 0`;
  return {
    look: { draw: 'path', d: `${d}Q${w - 10} 40 ${w - 24} 22Z`, view: [w, 56], fill: '#eef8ff' },
    at: [0, h / 2 - 28 + SNOW],
    size: [w, 56],
  };
}

/** The rock, hollowed out where rooms and pipes are. */
function cave(data: LevelData, edges: Edges): NodeData {
  const holes: { at: Spot; size: Size; radius: number }[] = Object.values(data.boxes).map(({ at, size }) => ({
    at,
    size,
    radius: 26,
  }));
  for (const pipe of data.pipes) {
    const line = route(data, pipe);
    for (const [i, [x, y]] of line.entries()) {
      if (!i) continue;
      const [fromX, fromY] = line[i - 1];
      const size: Size = [Math.abs(x - fromX) + PIPE, Math.abs(y - fromY) + PIPE];
      holes.push({ at: [(x + fromX) / 2, (y + fromY) / 2], size, radius: 9 });
    }
  }
  // Where a pin is to be pushed in, the rock shows it.
  for (const { at, way, push: pushed } of Object.values(data.pins)) {
    const notch: Size = DIRECTIONS[way].x ? [PIPE + 58, 22] : [22, PIPE + 58];
    if (pushed) holes.push({ at, size: notch, radius: 8 });
  }
  const [x, y] = [(edges.left + edges.right) / 2, (edges.bottom + edges.top) / 2];
  const size: Size = [edges.right - edges.left, edges.top - edges.bottom];
  const hole = (grow: number, rim: boolean): Layer[] =>
    holes.map(({ at, size: [w, h], radius }) => ({
      look: rim
        ? { draw: 'box', radius: radius + 4, fill: INK, stroke: INK, line: 6 }
        : { draw: 'box', radius, fill: HOLLOW, stroke: null },
      at: [at[0] - x, at[1] - y],
      size: [w + grow, h + grow],
    }));
  return {
    name: 'fill',
    at: [x, y],
    // The snow stands over the edge.
    size: [size[0], size[1] + 2 * SNOW],
    look: {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: ROCK, radius: 44, line: 7 }, size },
        ...stones(size),
        snow(size),
        ...hole(13, true),
        ...hole(0, false),
      ],
    },
  };
}

interface Edges {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

function edgesOf({ boxes, pipes }: LevelData): Edges {
  const spots = [
    ...pipes.flat().flatMap((stop) => (typeof stop === 'string' ? [] : [{ at: stop, size: [PIPE, PIPE] }])),
    ...Object.values(boxes),
  ];
  const reach = (axis: 0 | 1, side: 1 | -1) =>
    Math.max(...spots.map(({ at, size }) => side * at[axis] + size[axis] / 2)) + WALL;
  // Both sides alike, so that the rock stands in the middle.
  const wide = Math.max(reach(0, 1), reach(0, -1));
  return { left: -wide, right: wide, bottom: -reach(1, -1), top: reach(1, 1) + SNOW };
}

/** Where a pin stands: the end of its head, the way from its tail to there, and the slots it lies in or comes to. */
function stand({ at, way, length, tail = TAIL, push: pushed }: PinData, edges: Edges) {
  const [x, y] = at;
  const along = (from: Spot, by: number): Spot => [from[0] + toHead.x * by, from[1] + toHead.y * by];
  const toHead = pushed ? DIRECTIONS[BACK[way]] : DIRECTIONS[way];
  if (pushed) {
    const width = length ?? 230;
    const head = along(at, width + SHORT);
    return { head, width, angle: toHead.angle, slots: [at, along(head, -(PUSH + HEAD + SLOT / 2))] };
  }
  const out = { right: edges.right - x, left: x - edges.left, up: edges.top - y, down: y - edges.bottom };
  const width = length ?? Math.round(out[way] + tail + HEAD * 0.9);
  return { head: along(at, width - tail), width, angle: toHead.angle, slots: [at] };
}

function needle(name: string, data: LevelData, edges: Edges): NodeData {
  const { head, width, angle } = stand(data.pins[name], edges);
  return {
    name,
    at: head,
    size: [width, RING],
    anchor: [1, 0.5],
    rotation: -angle,
    look: { draw: 'layers', layers: [{ look: { draw: 'pin' }, size: [width, RING], flip: true }] },
    parts: [
      use(CircleCollider),
      use(BoxCollider),
      use(Needle, { fearNode: endsOf(data, data.pins[name].at).map((one) => node(one)), ...stepsOf(name, data) }),
    ],
  };
}

function roomOf(name: string, data: LevelData): NodeData {
  const { at, size, holds, half, actor, skin, fire } = data.boxes[name];
  const emblem = EMBLEMS[holds];
  const ice: NodeData = {
    name: 'ice',
    size: [size[0] - 14, size[1] - 14],
    look: 'own/cave-frozen',
    z: 1,
    hidden: true,
  };
  return {
    name,
    at,
    size,
    parts: [
      use(BoxCollider),
      use(Box, {
        pType: holds,
        actor,
        skinId: skin,
        boxType: half ? 1 : 0,
        haveFire: fire?.endsWith('pit') ?? false,
        haveMonsterFire: fire?.endsWith('torch') ?? false,
        isActFire: fire?.startsWith('lit') ?? false,
        ...stepsOf(name, data),
      }),
    ],
    children: emblem ? [{ name: 'emblem', at: [0, half ? -size[1] / 4 : 0], size: BADGE, look: badge(emblem) }] : [ice],
  };
}

/** Makes a level from what stands in it. */
export function level(data: LevelData): Prefab & { data: LevelData } {
  const edges = edgesOf(data);
  const hold = (name: string, children: NodeData[]): NodeData => ({ name, children });
  const points = springs(data).map(
    ({ name, at, next, prev, source }): NodeData => ({
      name,
      at,
      parts: [
        use(CircleCollider, { size: 6 }),
        use(PathPoint, {
          next: [...next].map((one) => part(PathPoint, one)),
          prev: [...prev].map((one) => part(PathPoint, one)),
          pType: source?.kind ?? pType.无,
          isMove: source !== null,
          isPrev: source?.back ?? false,
        }),
      ],
    }),
  );
  const slots = Object.values(data.pins)
    .flatMap((pin) => stand(pin, edges).slots)
    .map((at, i): NodeData => ({ name: `slot${i}`, at, size: [SLOT, SLOT], parts: [use(BoxCollider), use(Slot)] }));
  const made = prefab({
    name: 'Level1',
    parts: [use(BaseLevel)],
    children: [
      cave(data, edges),
      ...Object.entries(LIQUIDS).map(
        ([name, colors]): NodeData => ({
          name,
          size: [750, 1334],
          parts: [use(LiquidLayer, { colors }), use(waterSprite)],
        }),
      ),
      hold('Points_Cus', points),
      hold('Slots_Cus', slots),
      hold(
        'Box_Cus',
        Object.keys(data.boxes).map((name) => roomOf(name, data)),
      ),
      hold('Blocks_Cus', []),
      hold(
        'Needles_Cus',
        Object.keys(data.pins).map((name) => needle(name, data, edges)),
      ),
    ],
  });
  return Object.assign(made, { data });
}
