import { node } from '../engine/bindings.ts';
import { lure, within } from './forms/carry.ts';
import { velto_kfw_level581 } from './velto_kfw_level581.ts';

/** The curtain hides nothing: the answer follows the word. */
export class velto_kfw_level583 extends velto_kfw_level581 {
  curtain = node();

  override onLoad(): void {
    super.onLoad();
    lure(this, this.curtain, (curtain, { x }) => within()(curtain, { x, y: 0 }));
  }
}
