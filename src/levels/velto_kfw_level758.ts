import { onRub } from './forms/rub.ts';
import { own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level758 extends StepLevel {
  protected override readonly decoy = 'phone';
  protected override readonly drags = ['medicineBottle', 'capsule'];
  protected readonly steps = [own('rub', { hide: 'mermaid1', show: 'mermaid2', sound: null })];
  /** How much it still hurts. */
  private targetValue = 255;

  override onLoad(): void {
    super.onLoad();
    onRub(
      this.thing('touch'),
      () => {
        this.targetValue -= 10;
        if (this.targetValue <= 0) this.did('rub');
      },
      () => this.open,
      50,
    );
  }
}
