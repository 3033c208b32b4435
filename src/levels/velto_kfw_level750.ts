import { moveByY } from '../engine/actions.ts';
import { onRub } from './forms/rub.ts';
import { own, StepLevel } from './forms/steps.ts';

/** Two wear a tail; one grew it. */
export class velto_kfw_level750 extends StepLevel {
  protected override readonly decoy = 'mirror';
  protected override readonly drags = ['fish'];
  protected readonly steps = [
    own('shoe', { after: () => this.thing('shoe').run(moveByY(0.2, -100)) }),
    own('rub', { hide: 'skirt', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const skirt = this.thing('skirt');
    onRub(
      skirt,
      () => {
        skirt.opacity -= 6;
        if (skirt.opacity <= 0) this.did('rub');
      },
      () => this.state === 1,
      40,
    );
  }
}
