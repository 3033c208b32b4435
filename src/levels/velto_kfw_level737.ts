import { MovesLevel } from './sets/figures.ts';

/** The same figure upside down, and the cup is out. */
export class velto_kfw_level737 extends MovesLevel {
  protected readonly moves = 2;

  /** The bar half a pencil to one side, and the wall of the other side below it. */
  protected complete(): boolean {
    const bar = this.laid.get(2);
    return (bar === 4 && this.laid.get(0) === 7) || (bar === 5 && this.laid.get(1) === 6);
  }
  protected override right(): void {
    this.tickBy(this.bagArray[3]);
  }
}
