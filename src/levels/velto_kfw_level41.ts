import { node } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { onRubOut } from './forms/rub.ts';

export class velto_kfw_level41 extends ClassicLevel {
  smokeNode = node();

  override onLoad(): void {
    onRubOut(
      this.smokeNode,
      () => this.solve(),
      () => this.only1,
    );
  }
}
