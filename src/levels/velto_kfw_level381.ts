import { clip, node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level381 extends StirredLevel {
  cup1 = node();
  cup2 = node();
  smashAudio = clip('velto_kfw_smash');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly pause = 0.7;

  protected override reveal(): void {
    this.cup1.active = false;
    this.cup2.active = true;
    this.sound(this.smashAudio);
    this.after(0.5, () => this.playRightAction(this.cup2, { x: 75, y: -100 }));
  }
}
