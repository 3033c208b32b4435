import { delay, fadeOut, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { pType } from './define/GameDefine.ts';
import { Slot } from './Slot.ts';

const BURN = 0.7;

/** A board across a pipe: what flows waits at it until lava or an explosion has burnt it. */
export class Plank extends Slot {
  override isOpen = true;
  override haveNeedle = true;
  flame = node('flame');
  burns = false;

  override meet(kind: pType): void {
    if (kind === pType.火) this.catchFire();
  }

  catchFire(): void {
    if (this.burns || !this.isOpen) return;
    this.burns = true;
    this.flame.active = true;
    this.node.run(sequence(delay(BURN / 2), fadeOut(BURN)));
    this.after(BURN, () => this.burnt());
  }

  protected burnt(): void {
    this.burns = false;
    this.isOpen = false;
  }
}
