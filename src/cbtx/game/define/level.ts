import { BoxCollider } from '../../../engine/colliders.ts';
import { Rect } from '../../../engine/geometry.ts';
import { LiquidLayer } from '../../../engine/liquids.ts';
import { CREAM, INK } from '../../../engine/look/shapes.ts';
import type { Look } from '../../../engine/look/textures.ts';
import { type NodeData, type Prefab, prefab, use } from '../../../engine/scene-data.ts';
import { BaseLevel } from '../BaseLevel.ts';
import { Box } from '../Box.ts';
import { waterSprite } from '../waterSprite.ts';
import { actorType, pType } from './GameDefine.ts';
import { needles, notches, slots } from './pins.ts';
import { flowPoints, pipeHoles } from './pipes.ts';
import { rock, SNOW } from './rock.ts';
import { stepsOf } from './steps.ts';

/** From the middle of the screen, y up. */
export type Spot = readonly [number, number];
type Size = readonly [number, number];

/** Burns from the start, or waits for a tap. */
type FireData = 'pit' | 'lit pit' | 'torch' | 'lit torch';

export interface BoxData {
  at: Spot;
  size: Size;
  holds: pType;
  half?: boolean;
  actor: actorType;
  skin: number;
  fire?: FireData;
}

export type Way = 'left' | 'right' | 'up' | 'down';

export interface PinData {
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
  /** Each from a jar to where it ends, over corners; from a corner of another pipe it branches off there. */
  pipes: (string | Spot)[][];
  pins: Record<string, PinData>;
  /** What solves it, in order: pins to pull, "a in" to push one in, rooms whose fire is to be lit. */
  guide: string[];
}

const ROOM: Size = [226, 216];
const JAR: Size = [226, 170];

type Liquid = Exclude<keyof typeof pType, '无'>;

const box = (at: Spot, size: Size, rest: Partial<BoxData> = {}): BoxData => ({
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
export const room = (at: Spot, size = ROOM): BoxData => box(at, size);
export const jar = (holds: Liquid, at: Spot, size = JAR): BoxData => box(at, size, { holds: pType[holds] });
/** Half full, with a dragon at its side. */
export const halfJar = (holds: Liquid, at: Spot, size = JAR): BoxData => ({ ...jar(holds, at, size), half: true });

/** A pin that closes a pipe at that place and leaves that way. Without a length it reaches out of the rock. */
export const pull = (way: Way, at: Spot, own: Pick<PinData, 'length' | 'tail'> = {}): PinData => ({ way, at, ...own });

/** A pin to push into an open pipe at that place; its head lies on the other side. */
export const push = (way: Way, at: Spot): PinData => ({ way, at, push: true });

const LIQUIDS = {
  fireMask: { body: '#ff6b35', streaks: '#ffb545', edge: INK },
  iceMask: { body: '#7fd6f7', streaks: '#cdf2fd', edge: INK },
  poiMask: { body: '#7ed957', streaks: '#bdf590', edge: INK },
};
const EMBLEMS: Partial<Record<pType, string>> = { [pType.火]: 'fire', [pType.冰]: 'snowflake', [pType.毒]: 'skull' };

const badge = (name: string, y: number): NodeData => {
  const look: Look = {
    draw: 'layers',
    layers: [
      { look: { draw: 'circle', fill: CREAM, line: 4 }, size: [82, 82] },
      { look: name, size: [52, 52] },
    ],
  };
  return { name: 'badge', at: [0, y], size: [82, 82], look };
};

function boxNode(name: string, data: LevelData): NodeData {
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
    children: [emblem ? badge(emblem, half ? -size[1] / 4 : 0) : ice],
  };
}

const WALL = 30;

/** Both sides alike, so that the rock stands in the middle. */
function edgesOf({ boxes, pipes }: LevelData): Rect {
  const corners = pipes.flat().filter((stop) => typeof stop !== 'string');
  const all = [...Object.values(boxes), ...corners.map((at) => ({ at, size: [0, 0] }))];
  const reach = (axis: 0 | 1, side: 1 | -1) =>
    WALL + Math.max(...all.map(({ at, size }) => side * at[axis] + size[axis] / 2));
  const wide = Math.max(reach(0, 1), reach(0, -1));
  return new Rect(-wide, -reach(1, -1), wide, reach(1, 1) + SNOW);
}

/** Makes a level from what stands in it. */
export function level(data: LevelData): Prefab & { data: LevelData } {
  const edges = edgesOf(data);
  const rooms = Object.values(data.boxes).map(({ at, size }) => ({ at, size, radius: 26 }));
  const masks = Object.entries(LIQUIDS).map(([name, colors]) => ({
    name,
    size: [750, 1334] as const,
    parts: [use(LiquidLayer, { colors }), use(waterSprite)],
  }));
  const made = prefab({
    name: 'Level1',
    parts: [use(BaseLevel)],
    children: [
      rock(edges, [...rooms, ...pipeHoles(data), ...notches(data)]),
      ...masks,
      { name: 'Points_Cus', children: flowPoints(data) },
      { name: 'Slots_Cus', children: slots(data, edges) },
      { name: 'Box_Cus', children: Object.keys(data.boxes).map((name) => boxNode(name, data)) },
      { name: 'Blocks_Cus' },
      { name: 'Needles_Cus', children: needles(data, edges) },
    ],
  });
  return Object.assign(made, { data });
}
