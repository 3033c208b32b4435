import { part } from '../../../engine/bindings.ts';
import { CircleCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { PathPoint } from '../PathPoint.ts';
import type { Spot } from './board.ts';
import { pType } from './GameDefine.ts';
import type { BoxData, Plan } from './plan.ts';
import type { Hole } from './rock.ts';

export const PIPE = 32;
/** How far inside a box its pipes end. */
const DEEP = 26;

/** Where a pipe that comes from there meets a box. */
function mouth({ at: [x, y], size: [w, h] }: BoxData, [fromX, fromY]: Spot): Spot {
  const [dx, dy] = [fromX - x, fromY - y];
  if (Math.abs(dy) * w > Math.abs(dx) * h) return [fromX, y + Math.sign(dy) * (h / 2 - DEEP)];
  return [x + Math.sign(dx) * (w / 2 - DEEP), fromY];
}

/** The stops of a pipe as places. */
export function route({ boxes }: Plan, pipe: (string | Spot)[]): Spot[] {
  const placeOf = (stop: string | Spot): Spot => (typeof stop === 'string' ? boxes[stop].at : stop);
  return pipe.map((stop, i) => {
    if (typeof stop !== 'string') return stop;
    if (!boxes[stop]) throw new Error(`a pipe leads to "${stop}", which is no box`);
    return mouth(boxes[stop], placeOf(pipe[i ? i - 1 : 1]));
  });
}

const legs = (line: Spot[]): [Spot, Spot][] => line.slice(1).map((to, i) => [line[i], to]);

export const pipeHoles = (data: Plan): Hole[] =>
  data.pipes
    .flatMap((pipe) => legs(route(data, pipe)))
    .map(([[x, y], [toX, toY]]) => ({
      at: [(x + toX) / 2, (y + toY) / 2],
      size: [Math.abs(toX - x) + PIPE, Math.abs(toY - y) + PIPE],
      radius: 9,
    }));

const within = (from: number, to: number, at: number) => Math.min(from, to) <= at && at <= Math.max(from, to);

/** Where something that lies there crosses pipes. */
export function crossings(data: Plan, [x, y]: Spot, [toX, toY]: Spot): Spot[] {
  const upright = x === toX;
  const across = data.pipes.flatMap((pipe) => legs(route(data, pipe))).filter(([a, b]) => (a[1] === b[1]) === upright);
  const spots = across.flatMap(([a, b]): Spot[] => {
    const at: Spot = upright ? [x, a[1]] : [a[0], y];
    return within(a[0], b[0], at[0]) && within(a[1], b[1], at[1]) && within(x, toX, at[0]) && within(y, toY, at[1])
      ? [at]
      : [];
  });
  return [...new Map(spots.map((at) => [at.join(), at])).values()];
}

/** The rooms to which the pipes at a place lead. */
export function roomsBehind(data: Plan, [x, y]: Spot): string[] {
  const crossing = data.pipes.filter((pipe) =>
    legs(route(data, pipe)).some(([a, b]) => within(a[0], b[0], x) && within(a[1], b[1], y)),
  );
  return crossing.flat().filter((stop): stop is string => typeof stop === 'string' && !data.boxes[stop].holds);
}

interface Joint {
  name: string;
  at: Spot;
  next: Set<string>;
  prev: Set<string>;
  /** What springs here. */
  kind: pType;
  back: boolean;
}

/** The points along the pipes; pipes with a stop in common are joined there. */
function jointsOf(data: Plan): Joint[] {
  const joints = new Map<string, Joint>();
  const jointAt = (at: Spot): Joint => {
    const key = at.join();
    const one = joints.get(key) ?? {
      name: `p${joints.size}`,
      at,
      next: new Set(),
      prev: new Set(),
      kind: pType.无,
      back: false,
    };
    joints.set(key, one);
    return one;
  };
  for (const pipe of data.pipes) {
    const line = route(data, pipe).map(jointAt);
    line.forEach((one, i) => {
      const stop = pipe[i];
      const kind = typeof stop === 'string' ? data.boxes[stop].holds : pType.无;
      if (kind) Object.assign(one, { kind, back: i > 0 });
      if (!i) return;
      one.prev.add(line[i - 1].name);
      // What runs back from here doesn't come this way again.
      if (!kind) line[i - 1].next.add(one.name);
    });
  }
  return [...joints.values()];
}

export const flowPoints = (data: Plan): NodeData[] =>
  jointsOf(data).map(({ name, at, next, prev, kind, back }) => ({
    name,
    at,
    parts: [
      use(CircleCollider, { size: 6 }),
      use(PathPoint, {
        next: [...next].map((one) => part(PathPoint, one)),
        prev: [...prev].map((one) => part(PathPoint, one)),
        pType: kind,
        isMove: kind !== pType.无,
        isPrev: back,
      }),
    ],
  }));
