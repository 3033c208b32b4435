import { moveTo } from '../engine/actions.ts';
import { DropLevel } from './forms/drop.ts';

/** He plays chess: the cart he lacks is a piece of the game. */
export class velto_kfw_level589 extends DropLevel {
  protected override readonly movers = 3;

  protected override right(): void {
    const [cart] = this.bagArray;
    const old = this.bagArray[this.last];
    this.tickBy(cart, 25, -150);
    cart.run(moveTo(0.2, old.x, old.y));
    old.active = false;
  }
}
