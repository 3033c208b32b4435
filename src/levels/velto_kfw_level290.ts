import { node } from '../engine/bindings.ts';
import { TouchLevel } from './forms/touch.ts';

/** Depth has potential. */
export class velto_kfw_level290 extends TouchLevel {
  redString = node();
  people = [node('girl'), node('man1'), node('man2')];

  override onLoad(): void {
    this.redString.opacity = 0;
    this.redString.on('touch-end', () => {
      if (!this.only1) return;
      this.redString.opacity = 255;
      this.playRightAction();
    });
    this.decoys(...this.people);
  }
}
