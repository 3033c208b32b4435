import { nodes } from '../engine/bindings.ts';
import { HeldLevel } from './forms/posture.ts';

export class velto_kfw_level594 extends HeldLevel {
  bagArray = nodes('pig');
  protected readonly gesture = 'SHAKE';
  protected override readonly rightId = 9;

  protected reveal(): void {
    const [asleep, awake] = this.bagArray;
    asleep.active = false;
    awake.active = true;
    this.after(0.3, () => this.playRightAction());
  }
}
