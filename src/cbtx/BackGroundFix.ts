import { Component } from '../engine/component.ts';
import { DESIGN, screen } from '../engine/screen.ts';

const DESIGN_RATIO = DESIGN.width / DESIGN.height;

/** Scales the scene so that all of it fits the window. */
export class BackGroundFix extends Component {
  override place(): void {
    screen.fit = screen.windowWidth / screen.windowHeight > DESIGN_RATIO ? 'height' : 'width';
  }
  override onEnable(): void {
    screen.events.on('resize', this.place, this);
  }
  override onDisable(): void {
    screen.events.off('resize', this.place, this);
  }
}
