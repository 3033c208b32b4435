import type { TouchEvent } from '../engine/touch.ts';
import { touched } from './forms/gestures.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

/** Half a girl and half a fish make one mermaid. */
export class velto_kfw_level752 extends StepLevel {
  protected override readonly decoy = 'box';
  protected override readonly drags = ['hook', 'fish', 'dried'];
  protected readonly steps = [
    drop('hook', 'pool', { show: ['pool', 'fish'] }),
    drop('fish', 'sun', { show: ['sun', 'dried', 'upper', 'legs'], hide: 'girl' }),
    own('pull'),
    drop('dried', 'upper', { show: 'end', hide: 'legs', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const legs = this.thing('legs');
    const held = touched(this.thing('upper'));
    legs.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.open && held()) this.follow(legs, delta);
    });
    legs.on('touch-end', () => {
      if (this.state === 2) this.did('pull');
    });
  }
}
