import { nodes } from '../engine/bindings.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';

/** Held from both ends, the pillar is square and round at once. */
export class velto_kfw_level225 extends OneCrossLevel {
  btnNode = nodes('hold');

  override onLoad(): void {
    const held = this.btnNode.map(touched);
    this.poll(0.05, () => {
      if (this.only1 && held.every((end) => end())) this.solve();
    });
  }
}
