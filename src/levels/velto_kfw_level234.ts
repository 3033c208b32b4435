import { scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { ClassicLevel } from './forms/classic.ts';
import { onRubOut } from './forms/rub.ts';

/** Half a W is the five it should be. */
export class velto_kfw_level234 extends ClassicLevel {
  node3 = node('five');
  private readonly letters = [node('v1'), node('v2')];

  override onLoad(): void {
    for (const letter of this.letters) {
      onRubOut(
        letter,
        () => {
          this.node3.run(sequence(scaleTo(0.15, 1.2), scaleTo(0.15, 1)));
          this.solve();
        },
        () => this.only1,
        30,
      );
    }
  }
}
