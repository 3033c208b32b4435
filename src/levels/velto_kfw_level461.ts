import { VainHeldLevel } from './forms/posture.ts';

/** The sign asks for care. A shake of the phone is what it takes to slip. */
export class velto_kfw_level461 extends VainHeldLevel {
  protected readonly gesture = 'SHAKE';

  protected eggOpenAniamtion(): void {
    const [upright, slipped] = this.bagArray[this.last].children;
    upright.active = false;
    slipped.active = true;
    this.after(0.3, () => this.playRightAction());
  }
}
