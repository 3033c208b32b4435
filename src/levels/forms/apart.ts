import { call, moveBy, sequence } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';
import type { AutoLevel } from './auto.ts';
import { onPinch } from './gestures.ts';

/** Two fingers side by side on a thing are what it takes; each finger that leaves it answers. */
export function onApart(level: AutoLevel, thing: Node): void {
  onPinch(thing, ({ x, y }) => {
    if (Math.abs(x) > Math.abs(y)) level.isFinsh = true;
  });
  const lift = () => level.onBtn({ target: thing }, 2);
  thing.on('touch-end', lift);
  thing.on('touch-cancel', lift);
}

/** A whole thing gives way to its two halves, the right one listed first. */
export function comeApart(whole: Node, halves: Node, by: number, done: () => void): void {
  whole.active = false;
  halves.active = true;
  const [right, left] = halves.children;
  right.run(moveBy(0.5, by, 0));
  left.run(sequence(moveBy(0.5, -by, 0), call(done)));
}
