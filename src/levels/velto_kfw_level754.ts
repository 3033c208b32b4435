import { call, moveByY, sequence } from '../engine/actions.ts';
import { drop, press, StepLevel } from './forms/steps.ts';

export class velto_kfw_level754 extends StepLevel {
  protected override readonly decoy = 'cake';
  protected override readonly drags = ['sloth', 'bull'];
  protected readonly steps = [
    press('curtain', { show: ['curtain2', 'ear'], hide: 'curtain1' }),
    drop('ear', 'mermaid1', { show: 'mermaid2', sound: null, after: () => this.rejoice() }),
  ];

  private rejoice(): void {
    const hop = () => [moveByY(0.15, 60), moveByY(0.1, -60), call(() => this.playBtnSound())];
    this.thing('mermaid2').run(
      sequence(
        ...hop(),
        ...hop(),
        call(() => this.playRightAction()),
      ),
    );
  }
}
