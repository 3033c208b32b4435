import { beat } from './forms/animations.ts';
import { drop, StepLevel } from './forms/steps.ts';

export class velto_kfw_level828 extends StepLevel {
  protected override readonly decoy = 'glove';
  protected override readonly drags = ['rose'];
  protected readonly steps = [
    drop('razor', 'monster', { show: ['monster', 'hair1'] }),
    drop('hair1', 'hero', { show: ['hero', 'hair2'] }),
    drop('comb', 'hair2', { show: 'hair3', after: () => this.strike() }),
  ];

  private strike(): void {
    this.after(0.1, () => beat(this.thing('wave'), this.thing('monster'), this));
    this.after(1.7, () => this.playRightAction());
  }
}
