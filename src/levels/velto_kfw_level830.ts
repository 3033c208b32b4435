import { hide, moveToX, sequence } from '../engine/actions.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { hopTwice } from './forms/animations.ts';
import { press, StepLevel } from './forms/steps.ts';

/** What he needs is not among the things below. */
export class velto_kfw_level830 extends StepLevel {
  protected override readonly decoy = 'drinkCan';
  protected override readonly drags = ['capsule', 'food'];
  protected readonly steps = [press('heroine', { after: () => this.kiss() })];

  override onLoad(): void {
    super.onLoad();
    const content = this.thing('content');
    this.thing('touch').on('touch-move', ({ delta }: TouchEvent) => {
      if (this.open) content.x = Math.min(0, Math.max(-screen.width / 3, content.x + delta.x));
    });
  }

  private kiss(): void {
    const [heart, hero, restored] = ['heart', 'hero1', 'hero2'].map((name) => this.thing(name));
    this.sound({ name: 'velto_kfw_jump' });
    heart.active = true;
    heart.run(sequence(moveToX(1, hero.x), hide()));
    this.after(1.3, () => {
      hero.active = false;
      restored.active = true;
      this.playBtnSound();
      restored.run(hopTwice());
    });
    this.after(2, () => this.playRightAction());
  }
}
