import { node } from '../../engine/bindings.ts';
import { Sprite } from '../../engine/sprite.ts';
import { Perishable } from './Perishable.ts';

/** What is left of it. */
const ASH = { width: 92, height: 44 };

/** A board across a pipe. */
export class Plank extends Perishable {
  flame = node('flame');

  protected override begin(): void {
    this.flame.active = true;
  }

  protected override end(): void {
    this.flame.active = false;
    Object.assign(this.node, ASH);
    const sprite = this.node.get(Sprite);
    if (sprite) sprite.look = 'own/cave-ash';
  }
}
