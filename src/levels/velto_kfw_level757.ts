import { call, moveByY, sequence } from '../engine/actions.ts';
import { onSwipe } from './forms/gestures.ts';
import { own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level757 extends StepLevel {
  protected override readonly decoy = 'man';
  protected readonly steps = [
    own('pull', {
      after: () =>
        this.thing('ground').run(
          sequence(
            moveByY(0.2, -130),
            call(() => this.playRightAction()),
          ),
        ),
    }),
  ];

  override onLoad(): void {
    super.onLoad();
    onSwipe(
      this.thing('ground'),
      (way) => {
        if (way === 'down') this.did('pull');
      },
      () => this.open,
      30,
    );
  }
}
