import { wobble } from '../../engine/actions.ts';
import { Component } from '../../engine/component.ts';

/** Does nothing for a finger, but shows that it has felt it. */
export class Ticklish extends Component {
  override onLoad(): void {
    this.node.on('touch-start', () => this.node.run(wobble()));
  }
}
