import { call, moveTo, repeatForever } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level218 extends PictureCounter {
  btnNode = node('snail');
  answer = 1;

  override onLoad(): void {
    const turn = call((snail) => {
      snail.scaleX *= -1;
    });
    this.btnNode.run(repeatForever(moveTo(8, -120, -20), turn, moveTo(16, 120, -20), turn, moveTo(8, -28, -20)));
  }
}
