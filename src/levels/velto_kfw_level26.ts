import { node, nodes } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { allTouched } from './forms/gestures.ts';

/** The player closes the circuit, with a finger on each loose end. */
export class velto_kfw_level26 extends ClassicLevel {
  lightOnNode = node();
  btnNode = nodes('btn');

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.poll(0.1, () => {
      if (!this.only1 || !held()) return;
      this.lightOnNode.active = true;
      this.solve();
    });
  }
}
