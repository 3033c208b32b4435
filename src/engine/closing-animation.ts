import { Component } from './component.ts';
import { visualEffects } from './visual-effects.ts';

/** Attach to a panel's backdrop: plays the closing animation when the panel is hidden or destroyed. */
export class ClosingAnimation extends Component {
  override onDisable(): void {
    if (this.node.parent) visualEffects.closePanel(this.node.parent, this.node);
  }
}
