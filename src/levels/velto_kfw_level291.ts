import { node } from '../engine/bindings.ts';
import { TouchLevel } from './forms/touch.ts';

/** Shown for a second at a time. */
export class velto_kfw_level291 extends TouchLevel {
  redString = node();
  girraff = node('giraffe');
  elephant = node();
  isElephant = false;
  protected override readonly pause = 0.9;
  protected override readonly crossRides = false;

  override onLoad(): void {
    this.elephant.active = false;
    this.redString.opacity = 0;
    this.redString.on('touch-end', () => {
      if (!this.only1) return;
      if (!this.isElephant) {
        this.onBtn(this.redString);
        return;
      }
      this.cancel();
      this.redString.opacity = 255;
      this.playRightAction();
    });
    this.animalAnim(5);
  }

  animalAnim(interval: number): void {
    this.after(interval, () => {
      this.isElephant = !this.isElephant;
      this.elephant.active = this.isElephant;
      this.girraff.active = !this.isElephant;
      this.animalAnim(this.isElephant ? 1 : 3);
    });
  }
}
