import { showBy } from './forms/posture.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level749 extends StepLevel {
  protected override readonly decoy = 'wardrobe';
  protected override readonly drags = ['chain', 'money', 'bikini'];
  protected readonly steps = [
    own('shake', { show: 'stars', sound: null }),
    drop('stars', 'chain', { show: 'necklace' }),
    drop('necklace', 'mermaid', { show: 'end', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'SHAKE', 0.2, () => this.did('shake'));
  }
}
