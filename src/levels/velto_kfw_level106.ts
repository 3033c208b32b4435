import { node } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { onRubOut } from './forms/rub.ts';

/** One digit too many, and written in pencil. */
export class velto_kfw_level106 extends ClassicLevel {
  node3 = node('3Node');

  override onLoad(): void {
    onRubOut(
      this.node3,
      () => this.solve(),
      () => this.only1,
    );
  }
}
