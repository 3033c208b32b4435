import { Component } from '../../engine/component.ts';
import { screen } from '../../engine/screen.ts';
import { Widget } from '../../engine/widget.ts';

/** As far from the middle as things at the sides may move in a wide window. */
const WIDEST = 1000;

export interface Edges {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  scale?: number;
}

/** Holds its node to the edges of the screen, on tall screens to others, in wide windows not too far out. */
export class Pinned extends Widget {
  tall: Edges = {};
  private ownScale: number | null = null;

  override place(): void {
    this.ownScale ??= this.node.scale;
    const own = { top: this.top, bottom: this.bottom, left: this.left, right: this.right };
    const { scale, ...edges } = { ...own, ...(screen.fit === 'width' ? this.tall : {}) };
    const aside = Math.max(0, ((this.node.parent?.width ?? 0) - WIDEST) / 2);
    if (edges.left !== undefined) edges.left += aside;
    if (edges.right !== undefined) edges.right += aside;
    if (this.tall.scale) this.node.scale = scale ?? this.ownScale;
    Object.assign(this, edges);
    super.place();
    Object.assign(this, own);
  }
}

/** Fits a scene to tall screens by the width, to others by the height; stands on its root, before the canvas. */
export class Fit extends Component {
  /** Height over width from which a screen is tall. */
  limit = 16 / 9 + 0.1;

  override place(): void {
    screen.fit = screen.ratio > this.limit ? 'width' : 'height';
  }
  override onEnable(): void {
    screen.events.on('resize', this.place, this);
  }
  override onDisable(): void {
    screen.events.off('resize', this.place, this);
  }
}
