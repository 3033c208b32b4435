import { maybe } from '../../engine/bindings.ts';
import { Sprite } from '../../engine/sprite.ts';
import { pType } from './define/GameDefine.ts';
import { Slot } from './Slot.ts';

const BURN = 0.7;
/** What is left of it. */
const ASH = { width: 92, height: 44 };

/** A board across a pipe: what flows waits at it until lava or an explosion has burnt it. */
export class Plank extends Slot {
  override isOpen = true;
  override haveNeedle = true;
  flame = maybe('flame');
  burns = false;

  override meet(kind: pType): void {
    if (kind === pType.火) this.catchFire();
  }

  override shake(): void {
    this.catchFire();
  }

  catchFire(): void {
    if (this.burns || !this.isOpen) return;
    this.burns = true;
    this.kindle();
    this.after(BURN, () => this.burnt());
  }

  protected kindle(): void {
    if (this.flame) this.flame.active = true;
  }

  protected burnt(): void {
    this.burns = false;
    this.isOpen = false;
    if (this.flame) this.flame.active = false;
    const sprite = this.node.get(Sprite);
    Object.assign(this.node, ASH);
    if (sprite) sprite.look = 'own/cave-ash';
  }
}
