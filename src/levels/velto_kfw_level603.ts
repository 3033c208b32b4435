import { DropLevel } from './forms/drop.ts';

export class velto_kfw_level603 extends DropLevel {
  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
