import { node } from '../engine/bindings.ts';
import { DragLevel } from './forms/drag.ts';

/** The word for the lift goes up; its switch doesn't help. */
export class velto_kfw_level42 extends DragLevel {
  textNode = node();
  posNode = node();

  protected right(): boolean {
    return this.textNode.y >= this.posNode.y;
  }

  protected override solve(): void {
    this.textNode.y = this.posNode.y;
    super.solve();
  }

  onBtn(): void {
    if (this.free) this.miss();
  }
}
