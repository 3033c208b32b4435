import { BoxCollider } from '../../engine/colliders.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Place where a pin crosses a pipe. Liquids stop here while a pin is in it. */
export class Slot extends BaseComponent {
  /** True while a pin is in the slot and blocks the pipe. */
  isOpen = false;
  /** True once a pin has been in the slot. */
  haveNeedle = false;

  override onLoad(): void {
    const collider = this.node.get(BoxCollider);
    if (collider) collider.height = 40;
  }
}
