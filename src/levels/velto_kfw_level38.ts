import { scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { onLoose } from './forms/drag.ts';

/** The switch is on the wall, behind the computer. */
export class velto_kfw_level38 extends ClassicLevel {
  computerNode = node();
  screenNode = node();
  protected override pause = 1;

  override onLoad(): void {
    onLoose(this.computerNode, { x: [-150, 150], y: [-280, 190] });
  }

  onBtn(): void {
    if (!this.only1) return;
    this.screenNode.run(scaleTo(0.2, 0));
    this.solve();
  }
}
