import { MovesLevel } from './sets/figures.ts';

/** A broad arrow has room for two. */
export class velto_kfw_level739 extends MovesLevel {
  protected readonly moves = 4;
  protected override readonly tickAt = { x: 89, y: -313 };

  protected complete(): boolean {
    return this.laid.size === 4;
  }
}
