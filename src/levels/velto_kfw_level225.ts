import { nodes } from '../engine/bindings.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { allTouched } from './forms/gestures.ts';

/** Held from both ends, the pillar is square and round at once. */
export class velto_kfw_level225 extends OneCrossLevel {
  btnNode = nodes('hold');

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.poll(0.05, () => {
      if (this.only1 && held()) this.solve();
    });
  }
}
