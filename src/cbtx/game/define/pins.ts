import { node } from '../../../engine/bindings.ts';
import { BoxCollider, CircleCollider } from '../../../engine/colliders.ts';
import type { Rect } from '../../../engine/geometry.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { Needle } from '../Needle.ts';
import { Slot } from '../Slot.ts';
import type { LevelData, PinData, Spot, Way } from './level.ts';
import { PIPE, roomsBehind } from './pipes.ts';
import type { Hole } from './rock.ts';
import { stepsOf } from './steps.ts';

const HEAD = 55;
/** A pin's ring as it is drawn and touched. */
const RING = 72;
const SLOT = 40;
const TAIL = 30;
/** How far a pin to push in ends before the middle of its pipe, and how far it goes. */
const SHORT = 34;
const PUSH = 72;

const DIRECTIONS: Record<Way, { angle: number; x: number; y: number; back: Way }> = {
  right: { angle: 0, x: 1, y: 0, back: 'left' },
  up: { angle: 90, x: 0, y: 1, back: 'down' },
  left: { angle: 180, x: -1, y: 0, back: 'right' },
  down: { angle: 270, x: 0, y: -1, back: 'up' },
};

/** Where a pin stands: the end of its head, its length, and the slots it lies in or will come to. */
function stand({ at, way, length, tail = TAIL, push }: PinData, edges: Rect) {
  const { angle, x, y } = DIRECTIONS[push ? DIRECTIONS[way].back : way];
  const towardsHead = (from: Spot, by: number): Spot => [from[0] + x * by, from[1] + y * by];
  if (push) {
    const width = length ?? 230;
    const head = towardsHead(at, width + SHORT);
    return { head, width, angle, slots: [at, towardsHead(head, -(PUSH + HEAD + SLOT / 2))] };
  }
  const out = {
    right: edges.right - at[0],
    left: at[0] - edges.left,
    up: edges.top - at[1],
    down: at[1] - edges.bottom,
  };
  const width = length ?? Math.round(out[way] + tail + HEAD * 0.9);
  return { head: towardsHead(at, width - tail), width, angle, slots: [at] };
}

export const slots = ({ pins }: LevelData, edges: Rect): NodeData[] =>
  Object.values(pins)
    .flatMap((pin) => stand(pin, edges).slots)
    .map((at, i) => ({ name: `slot${i}`, at, size: [SLOT, SLOT], parts: [use(BoxCollider), use(Slot)] }));

export const needles = (data: LevelData, edges: Rect): NodeData[] =>
  Object.entries(data.pins).map(([name, pin]) => {
    const { head, width, angle } = stand(pin, edges);
    const fearNode = roomsBehind(data, pin.at).map((room) => node(room));
    return {
      name,
      at: head,
      size: [width, RING],
      anchor: [1, 0.5],
      rotation: -angle,
      look: { draw: 'layers', layers: [{ look: { draw: 'pin' }, size: [width, RING], flip: true }] },
      parts: [use(CircleCollider), use(BoxCollider), use(Needle, { fearNode, ...stepsOf(name, data) })],
    };
  });

/** Where a pin is to be pushed in, the rock shows it. */
export const notches = ({ pins }: LevelData): Hole[] =>
  Object.values(pins)
    .filter(({ push }) => push)
    .map(({ at, way }) => ({ at, size: DIRECTIONS[way].x ? [PIPE + 58, 22] : [22, PIPE + 58], radius: 8 }));
