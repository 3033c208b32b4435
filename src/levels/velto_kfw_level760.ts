import { drop, StepLevel } from './forms/steps.ts';

/** First he has to bend down. */
export class velto_kfw_level760 extends StepLevel {
  protected override readonly decoy = 'man';
  protected override readonly drags = ['knife', 'bottle'];
  protected readonly steps = [
    drop('watermelon1', 'leg', { show: 'watermelon3', sound: null, after: () => this.after(1, () => this.bend()) }),
    drop('watermelon2', 'mouth', { show: 'watermelon2', sound: null }),
  ];

  private bend(): void {
    this.playBtnSound();
    this.thing('giraffe1').active = false;
    this.thing('watermelon3').active = false;
    this.thing('giraffe2').active = true;
    this.thing('watermelon2').active = true;
  }
}
