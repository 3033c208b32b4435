import { Component } from './component.ts';
import type { Point } from './geometry.ts';

/** Shows its node's children only inside the node's own rectangle, or, inverted, only outside. */
export class Mask extends Component {
  inverted = false;

  hides(world: Point): boolean {
    return this.enabled && this.node.covers(world) === this.inverted;
  }
}
