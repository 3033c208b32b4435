import { onRub } from './forms/rub.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

/** Vinegar without its right half, and water: that is wine, and the cure needs it. */
export class velto_kfw_level755 extends StepLevel {
  protected override readonly decoy = 'drinkCan';
  protected override readonly drags = ['basin', 'cup', 'jar', 'capsule'];
  protected readonly steps = [
    own('rub', { hide: ['xiTouch', 'xi'], sound: null }),
    drop('shui', 'you', { show: 'jiu' }),
    drop('jiu', 'jieyao', { show: ['jiejiuyao', 'medicineBottle'], hide: 'capsule' }),
    drop('medicineBottle', 'mermaid1', { show: 'mermaid2', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const half = this.thing('xi');
    const rubbed = () => {
      half.opacity -= 15;
      if (half.opacity <= 0) this.did('rub');
    };
    onRub(this.thing('xiTouch'), rubbed, () => this.state === 0, 50);
  }
}
