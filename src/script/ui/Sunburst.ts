import { Component } from '../../engine/component.ts';
import { screen } from '../../engine/screen.ts';

/** Beams of 600 px that reach the corners of any screen; so far from the eye they may be coarse. */
export class Sunburst extends Component {
  override place(): void {
    this.node.scale = Math.max(4.7, screen.width / 520);
  }
  override onLoad(): void {
    screen.events.on('resize', this.place, this);
  }
}
