import { call, delay, moveByX, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { blast, knockOut } from './forms/animations.ts';
import { onStroke } from './forms/gestures.ts';
import { own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level833 extends StepLevel {
  protected readonly steps = [own('throw', { sound: 'velto_kfw_shot', after: () => this.fly() })];

  override onLoad(): void {
    super.onLoad();
    onStroke(this.thing('darts'), ({ x, y }) => {
      if (x > 2 && x > Math.abs(y)) this.did('throw');
    });
  }

  private fly(): void {
    const [darts, light, monster] = ['darts', 'light', 'monster'].map((name) => this.thing(name));
    darts.run(
      sequence(
        spawn(moveByX(0.5, 300), rotateBy(0.5, 570)),
        call(() => {
          this.playBtnSound();
          darts.active = false;
          blast(light, () => {});
          monster.run(sequence(delay(0.1), knockOut()));
          this.after(1, () => this.playRightAction());
        }),
      ),
    );
  }

  onPlayVideo(): void {
    if (this.open) this.askVideo();
  }
}
