import { Component } from '../engine/component.ts';
import { DESIGN, screen } from '../engine/screen.ts';

const WIDE = DESIGN.width / DESIGN.height;

/** Fits a scene to the window so that all of it is seen: buttons above and below leave the level no room to spare. */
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
