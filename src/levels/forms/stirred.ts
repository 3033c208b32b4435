import type { Point } from '../../engine/geometry.ts';
import { HeldLevel } from './held.ts';

/** Turned or shaken, the picture changes; the tick comes a little later. */
export abstract class StirredLevel extends HeldLevel {
  protected override readonly rightId = 9;
  protected readonly wait: number = 1;
  protected readonly tickAt?: Point;

  protected stir(): void {}

  protected reveal(): void {
    this.stir();
    this.after(this.wait, () => this.playRightAction(this.node, this.tickAt));
  }
}
