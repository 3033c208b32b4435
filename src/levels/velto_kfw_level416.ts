import { node } from '../engine/bindings.ts';
import { drinkAndLeave } from './forms/animations.ts';
import { HeldLevel } from './forms/posture.ts';

export class velto_kfw_level416 extends HeldLevel {
  bird = node();
  water1 = node();
  water2 = node();
  protected readonly gesture = 'SIDE_LIE_TOWARD_RIGHT';
  protected override readonly rightId = 9;
  protected override readonly crossRides = false;
  protected override readonly tickAt = { x: 100, y: -200 };

  protected reveal(): void {
    this.eggsAnimation();
  }
  eggsAnimation(): void {
    this.water1.active = false;
    this.water2.active = true;
    drinkAndLeave(this, this.bird, () => this.playRightAction());
  }
}
