import { Canvas } from '../../engine/canvas.ts';
import { type NodeData, type PartData, type Prefab, use } from '../../engine/scene-data.ts';
import { type Edges, Fit, Pinned } from '../../script/ui/Pinned.ts';
import { Waiting } from '../../script/ui/Waiting.ts';
import { hold, INK, text, thing } from '../kit.ts';

/** Holds a node to edges of the screen, on tall screens to others. */
export const pin = (edges: Edges, tall: Edges = {}): PartData => use(Pinned, { ...edges, tall });

/** The root of a scene: lined paper as large as the screen, and what lies on it. */
export const page = (children: NodeData[], parts: PartData[], limit?: number): NodeData => ({
  name: 'Canvas',
  parts: [use(Fit, limit ? { limit } : {}), use(Canvas), ...parts],
  children: [
    {
      name: 'paper',
      look: { draw: 'paper' },
      parts: [hold({ left: 0, right: 0, top: 0, bottom: 0 })],
    },
    ...children,
  ],
});

/** As large as the screen, for things that hold to its edges. */
export const layer = (name: string, children: NodeData[] = []): NodeData => ({
  name,
  parts: [hold({ left: 0, right: 0, top: 0, bottom: 0 })],
  children,
});

/** A panel that belongs to the scene and waits until it is shown. */
export const kept = ({ root }: Prefab, name = root.name): NodeData => ({ ...root, name, hidden: true });

export const waiting = (name: string, at: readonly [number, number]): NodeData => ({
  name,
  at,
  parts: [use(Waiting)],
  children: [
    thing('wheel', [0, 40], { draw: 'path', d: 'M50 8A42 42 0 1 1 12 32', view: [100, 100], fill: null, line: 9 }, 84),
    text('waitingText', [0, -46], '加载中...', 34, { ink: INK }),
  ],
});
