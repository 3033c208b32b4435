import { BoxCollider } from '../../engine/colliders.ts';
import { BaseComponent } from './BaseComponent.ts';
import type { pType } from './define/GameDefine.ts';

/** Where a pin crosses a pipe. What flows waits here while a pin's body is in it. */
export class Slot extends BaseComponent {
  /** A pin's body is in it now. */
  isOpen = false;
  /** One has been in it. */
  haveNeedle = false;

  override onLoad(): void {
    const collider = this.node.get(BoxCollider);
    if (collider) collider.height = 40;
  }

  /** A liquid has come to it. */
  meet(_kind: pType): void {}

  /** A stone has fallen on it, or something beside it has blown up. */
  shake(): void {}
}
