// A hand points at the answer of the very first levels.

import { moveTo, repeatForever, scaleTo } from '../../engine/actions.ts';
import type { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';

/** It comes after five seconds, unless the answer is found by then. */
export function pointLater(level: Component, hand: Node, target: Node, wanted: () => boolean, pulse = true): void {
  level.after(5, () => {
    if (!wanted()) return;
    if (pulse) target.run(repeatForever(scaleTo(0.5, 1.2), scaleTo(0.5, 1)));
    const { x, y } = target;
    hand.active = true;
    hand.position = { x: x + 50, y: y + 80 };
    hand.run(repeatForever(moveTo(0.5, x, y), moveTo(0.3, x + 50, y + 80)));
  });
}
