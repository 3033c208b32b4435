import { type NodeData, type Prefab, prefab } from '../../../../engine/scene-data.ts';
import type { LevelPrefab } from '../../../../levels/forms/scene.ts';
import * as kit from '../../../kit.ts';

const ROOM = [660, 520] as const;

const PLAIN = /^(?!title|right|wrong|redCircle)/;

interface Solution {
  /** What is shown, by name: by default all but the question and the marks. */
  show?: RegExp;
  /** What the player had to find or to see, and now stands out. */
  lit?: RegExp;
  ring?: RegExp;
  /** Things that lie elsewhere in the end, by name. */
  moved?: Record<string, NodeData['at']>;
  line?: string;
}

/** Where a thing of a level's scene lies. */
export const placeOf = ({ root }: LevelPrefab, name: string): NodeData['at'] =>
  root.children?.find((node) => node.name === name)?.at;

const bare = ({ parts, click, blocks, children = [], ...look }: NodeData): NodeData => ({
  ...look,
  children: children.map(bare),
});

function bounds(nodes: NodeData[]) {
  const edges = nodes.map(({ at: [x, y] = [0, 0], size: [w, h] = [0, 0], scale = 1 }) => {
    const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale;
    return [x - (w * sx) / 2, x + (w * sx) / 2, y - (h * sy) / 2, y + (h * sy) / 2];
  });
  const [left, right, bottom, top] = [0, 1, 2, 3].map((i) =>
    Math[i % 2 ? 'max' : 'min'](...edges.map((edge) => edge[i])),
  );
  return { x: (left + right) / 2, y: (bottom + top) / 2, width: right - left, height: top - bottom };
}

/** A level's own picture with its secret in plain sight. */
export function solved(
  name: string,
  { root }: LevelPrefab,
  { show = PLAIN, lit, ring, moved = {}, line }: Solution,
): Prefab {
  const things = (root.children ?? [])
    .filter((node) => show.test(node.name))
    .map(bare)
    .map((node) => (lit?.test(node.name) ? { ...node, opacity: 255, hidden: false } : node))
    .map((node) => ({ ...node, at: moved[node.name] ?? node.at }));
  const rings = things
    .filter((node) => ring?.test(node.name))
    .map(({ at = [0, 0], size = [60, 60] }) => kit.picture('ring', at, { draw: 'ring' }, [size[0] + 40, size[1] + 40]));
  const { x, y, width, height } = bounds([...things, ...rings]);
  const below = line ? 70 : 0;
  const scale = Math.min(ROOM[0] / width, (ROOM[1] - below) / height);
  return prefab({
    name,
    size: ROOM,
    children: [
      { name: 'scene', at: [-x * scale, below / 2 - y * scale], scale, children: [...things, ...rings] },
      ...(line ? [kit.words('line', [0, 35 - ROOM[1] / 2], line, 44)] : []),
    ],
  });
}
