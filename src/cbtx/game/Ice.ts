import { delay, fadeOut, moveByY, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import type { Outlook } from './Outlook.ts';
import { Perishable } from './Perishable.ts';

/** A block in a pipe. A fire in a room beside it melts it, too, and it runs down as water. */
export class Ice extends Perishable {
  block = node('block');
  drops = node('drops');

  override warm(): void {
    this.go();
  }

  override canGo(outlook: Outlook): boolean {
    return super.canGo(outlook) || outlook.warms(this.node);
  }

  protected override begin(seconds: number): void {
    this.block.run(spawn(scaleTo(seconds, 0.5, 0.2), moveByY(seconds, -14)));
    this.drops.active = true;
    this.drops.children.forEach((drop, i) => {
      drop.run(sequence(delay(i * 0.12), moveByY(0.35, -60), fadeOut(0.1)));
    });
  }

  protected override end(): void {
    this.block.active = false;
    this.drops.active = false;
  }
}
