import { delay, fadeOut, moveByY, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { Plank } from './Plank.ts';

const MELT = 0.7;

/** Shuts a pipe until it is warm in a room beside it. Then it runs down as water. */
export class Ice extends Plank {
  block = node('block');
  drops = node('drops');

  protected override kindle(): void {
    this.block.run(spawn(scaleTo(MELT, 0.5, 0.2), moveByY(MELT, -14)));
    this.drops.active = true;
    this.drops.children.forEach((drop, i) => {
      drop.run(sequence(delay(i * 0.12), moveByY(0.35, -60), fadeOut(0.1)));
    });
  }

  protected override burnt(): void {
    this.burns = false;
    this.isOpen = false;
    this.block.active = false;
    this.drops.active = false;
  }
}
