import { Component } from '../engine/component.ts';
import { screen } from '../engine/screen.ts';

const WIDE = 0.7;

/** Fits a scene to the window: a wide one by its height, the others by their width. */
export class BackGroundFix extends Component {
  override place(): void {
    screen.fit = screen.windowWidth / screen.windowHeight > WIDE ? 'height' : 'width';
  }
  override onEnable(): void {
    screen.events.on('resize', this.place, this);
  }
  override onDisable(): void {
    screen.events.off('resize', this.place, this);
  }
}
