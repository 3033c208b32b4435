// A picture lacks something: the finger draws it.

import { node } from '../../engine/bindings.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import { INK, type Shape, type Spots } from '../../engine/look/shapes.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import type { Level } from '../forms/level.ts';
import { group, type LevelPrefab, level, type Spot, thing, type Words } from '../forms/scene.ts';
import { MyPen, MyPoint, MyTip, ponitType } from './pen.ts';

interface Drawing {
  /** What is there already. */
  scene: NodeData[];
  /** The lines that the finger has to draw. */
  ways: Spots[];
  /** What they turn into. */
  done: NodeData[];
  /** What leaves when it does. */
  gone?: NodeData[];
  /** Walls that no line may cross. */
  off?: Spots[];
  /** Faint dashes where the picture alone doesn't say it. */
  guide?: boolean;
  /** A hand shows the first line. */
  tip?: boolean;
}

/** Points on a line, close enough that nobody can cut a corner. */
function along(way: Spots, step = 75): Point[] {
  const corners = way.map(([x, y]) => ({ x, y }));
  return corners.flatMap((to, i) => {
    const from = corners[i - 1];
    if (!from) return [to];
    const steps = Math.max(1, Math.round(distance(from, to) / step));
    return Array.from({ length: steps }, (_, k) => ({
      x: from.x + ((to.x - from.x) * (k + 1)) / steps,
      y: from.y + ((to.y - from.y) * (k + 1)) / steps,
    }));
  });
}

const point = ({ x, y }: Point, pointTag: ponitType): NodeData => ({
  name: 'MyPoint',
  at: [x, y],
  parts: [use(MyPoint, { pointTag })],
});

interface Pen {
  stroke?: string;
  line?: number;
  fill?: string;
  round?: boolean;
  dash?: readonly number[];
}

/** Drawn through places of the level; with `fill` a closed shape. */
export function trace(
  name: string,
  way: Spots,
  { fill, stroke = INK, line = fill ? 6 : 10, round, dash }: Pen = {},
): NodeData {
  const [xs, ys] = [way.map(([x]) => x), way.map(([, y]) => y)];
  const [left, right, bottom, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const at: Spot = [(left + right) / 2, (bottom + top) / 2];
  const points = way.map(([x, y]) => [x - at[0], y - at[1]] as const);
  const look: Shape = fill
    ? { draw: 'polygon', points, fill, stroke, line, round }
    : { draw: 'line', points, stroke, line, round, dash };
  return thing(name, at, look, [right - left + line * 2 + 8, top - bottom + line * 2 + 8]);
}

/** Part of an oval, in degrees from its right end, counter-clockwise. */
export const arc = ([x, y]: Spot, [rx, ry]: Spot, from = 0, to = 360): Spots => {
  const steps = Math.max(4, Math.round(Math.abs(to - from) / 18));
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / steps) * Math.PI) / 180;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)] as const;
  });
};

/** A picture that lacks something. */
export function drawLevel(
  type: ComponentClass<Level>,
  words: Words,
  { scene, ways, done, gone, off = [], guide, tip }: Drawing,
): LevelPrefab {
  const way = along(ways[0]);
  const middle = way[Math.floor(way.length / 2)];
  const parts: NodeData[] = [
    ...scene,
    ...(gone ? [group('pic1', [0, 0], gone)] : []),
    ...(guide ? ways.map((one, i) => trace(`guide${i}`, one, { stroke: '#c9b79c', line: 5, dash: [4, 16] })) : []),
    group('pic2', [0, 0], [thing('shine', [middle.x, middle.y], 'sparkles', 150, { z: 1 }), ...done]),
    { name: 'MyPen', at: [0, -20], size: [750, 860], parts: [use(MyPen)] },
    ...ways.flatMap((one) => along(one)).map((at) => point(at, ponitType.必要)),
    ...off.flatMap((wall) => along(wall, 36)).map((at) => point(at, ponitType.错误)),
    thing('icon_qianbi', [310, -400], 'pencil', 90),
  ];
  if (tip)
    parts.push(
      group('tip', [0, 0], [thing('pic_shouzhi', [0, 0], 'own/hand', 110)], {
        parts: [use(MyTip, { hand: node('pic_shouzhi'), points: way })],
      }),
    );
  return level(type, words, parts, { tick: [0, -150] });
}
