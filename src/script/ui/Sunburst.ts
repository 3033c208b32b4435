import { Component } from '../../engine/component.ts';
import { screen } from '../../engine/screen.ts';

/** Scales light rays to cover the whole screen. */
export class Sunburst extends Component {
  override place(): void {
    this.node.scale = Math.max(4.7, screen.width / 520);
  }
  override onLoad(): void {
    screen.events.on('resize', this.place, this);
  }
}
