import { Sprite } from '../../engine/sprite.ts';
import { Slot } from './Slot.ts';

/** A pane across a pipe: nothing gets by, but a falling stone or an explosion breaks it. */
export class Glass extends Slot {
  override isOpen = true;
  override haveNeedle = true;

  override shake(): void {
    this.isOpen = false;
    const sprite = this.node.get(Sprite);
    if (sprite) sprite.look = 'own/cave-glass-broken';
  }
}
