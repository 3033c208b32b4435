import { node } from '../engine/bindings.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level289 extends TouchLevel {
  mouth = node();
  others = [node('driver'), node('steering_wheel'), node('yellowCar'), node('pocket')];

  override onLoad(): void {
    this.mouth.on('touch-end', () => {
      if (this.only1) this.playRightAction();
    });
    this.decoys(...this.others);
  }
}
