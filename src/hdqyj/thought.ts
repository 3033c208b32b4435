import { Component } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';

/** How wide a bubble is, and how high over whoever thinks it hangs. */
const [WIDE, HIGH] = [130, 28];

/** A bubble that stays over somebody's head, in front of all that stands in the level. */
export class thought extends Component {
  thinker!: Node;

  override update(): void {
    const { node, thinker } = this;
    if (!thinker.isValid || !node.parent) return;
    const { x, y } = thinker.getWorldPosition();
    node.position = node.parent.toLocal({ x: Math.min(x + 11, screen.width - WIDE), y: y + HIGH });
  }
}
