import { call, moveByX, moveByY, scaleTo, sequence } from '../engine/actions.ts';
import { onPinch } from './forms/fingers.ts';
import { own, StepLevel } from './forms/steps.ts';

/** High water hides every reef. */
export class velto_kfw_level762 extends StepLevel {
  protected override readonly decoy = 'redBtn';
  protected override readonly drags = ['stock', 'boat'];
  protected readonly steps = [own('rise', { after: () => this.sail() })];

  override onLoad(): void {
    super.onLoad();
    onPinch(
      this.thing('sea'),
      ({ x, y }) => {
        if (Math.abs(x) > 50 || Math.abs(y) > 50) this.did('rise');
      },
      () => this.open,
    );
  }

  private sail(): void {
    this.thing('boat').run(sequence(moveByY(0.2, 130), moveByX(0.6, 750)));
    this.thing('sea').run(
      sequence(
        scaleTo(0.2, 1, 1.45),
        call(() => this.playRightAction()),
      ),
    );
  }
}
