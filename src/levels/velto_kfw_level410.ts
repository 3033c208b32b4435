import { rotateBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { velto_kfw_level494 } from './velto_kfw_level494.ts';

/** Feathers are packing: each pluck turns the needle back. */
export class velto_kfw_level410 extends velto_kfw_level494 {
  pointer = node();

  override featherPicking(): void {
    if (this.isRuning) return;
    super.featherPicking();
    this.pointer.run(rotateBy(0.5, -15));
  }
}
