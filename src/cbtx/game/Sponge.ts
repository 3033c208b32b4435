import { fadeOut, scaleTo } from '../../engine/actions.ts';
import { pType } from './define/GameDefine.ts';
import { Slot } from './Slot.ts';

/** Lies in a pipe and lets everything by until water comes: then it swells and shuts it for good. */
export class Sponge extends Slot {
  private isBurnt = false;

  override meet(kind: pType): void {
    if (this.isOpen || this.isBurnt) return;
    if (kind === pType.火) {
      this.isBurnt = true;
      this.node.run(fadeOut(0.4));
    }
    if (kind !== pType.冰) return;
    this.isOpen = true;
    this.node.color = 0xa8d8ff;
    this.node.run(scaleTo(0.4, 1.3));
  }

  /** For good. */
  stops(kind: pType): boolean {
    return this.isOpen || (kind === pType.冰 && !this.isBurnt);
  }
}
