import { BoxCollider } from '../../engine/colliders.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Where something can shut a pipe. What flows waits here meanwhile. */
export class Slot extends BaseComponent {
  /** A pin's body is in it now, or what lies here shuts the pipe. */
  isOpen = false;
  /** A pin's body has been in it. */
  haveNeedle = false;

  override onLoad(): void {
    const collider = this.node.get(BoxCollider);
    if (collider) collider.height = 40;
  }
}
