import { Component } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';

/** The bubble is `WIDE` px wide. Its node is placed `HIGH` px above the thinker. */
const [WIDE, HIGH] = [130, 28];

/** Thought bubble that follows the node `thinker`. */
export class thought extends Component {
  thinker!: Node;

  override update(): void {
    const { node, thinker } = this;
    if (!thinker.isValid || !node.parent) return;
    const { x, y } = thinker.getWorldPosition();
    node.position = node.parent.toLocal({ x: Math.min(x + 11, screen.width - WIDE), y: y + HIGH });
  }
}
