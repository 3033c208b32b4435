import { delay, fadeOut, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level382 extends StirredLevel {
  fireNode = nodes('fire');
  protected readonly gesture = 'ADOWN';
  protected override readonly seconds = 0.5;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.fireNode.forEach((fire, i) => {
      fire.run(sequence(delay(0.1 * i), repeatForever(scaleTo(0.1, 0.9), scaleTo(0.1, 1))));
    });
  }

  protected override stir(): void {
    this.fireNode.forEach((fire, i) => {
      fire.stopAllActions();
      fire.run(sequence(delay(0.1 * i), fadeOut(0.3)));
    });
  }
}
