import { BoxCollider } from '../../engine/colliders.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Where a pin crosses a pipe. What flows waits here while a pin's body is in it. */
export class Slot extends BaseComponent {
  /** A pin's body is in it now. */
  isOpen = false;
  /** A pin's body has been in it. */
  haveNeedle = false;

  override onLoad(): void {
    const collider = this.node.get(BoxCollider);
    if (collider) collider.height = 40;
  }
}
