import { Component } from './component.ts';
import { Widget } from './widget.ts';

/**
 * Stands its shown children side by side around its node's middle, in the order in which they are drawn.
 * Those that hold to an edge by themselves stay out of it.
 */
export class Layout extends Component {
  spacing = 0;
  /** From top to bottom instead. */
  down = false;
  /** Done again whenever something changes, not only at the start. */
  live = false;

  override place(): void {
    const { node, spacing, down } = this;
    const row = node.drawn.filter((child) => child.active && !child.get(Widget));
    const sizes = row.map((child) =>
      down ? child.height * Math.abs(child.scaleY) : child.width * Math.abs(child.scaleX),
    );
    const length = sizes.reduce((sum, size) => sum + size, 0) + spacing * (row.length - 1);
    const { left, right, top, bottom } = node.frame;
    let at = ((down ? top + bottom : left + right) - length) / 2;
    row.forEach((child, i) => {
      if (down) child.y = top + bottom - at - sizes[i] * (1 - child.anchorY);
      else child.x = at + sizes[i] * child.anchorX;
      at += sizes[i] + spacing;
    });
  }

  override update(): void {
    if (this.live) this.place();
  }
}
