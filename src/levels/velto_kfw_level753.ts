import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { own, press, StepLevel } from './forms/steps.ts';

/** Sailors took something else for mermaids, and only in the dark. */
export class velto_kfw_level753 extends StepLevel {
  protected override readonly decoy = 'mirror';
  protected override readonly drags = ['tv', 'girl', 'driedFish'];
  protected readonly steps = [
    own('dusk', { show: ['moon', 'mermaid2'], hide: ['sun', 'mermaid1'] }),
    press('mask', {
      show: ['mermaid3', 'okBtn'],
      hide: ['mermaid2', 'tv', 'girl', 'driedFish', 'mirror', 'moon'],
      sound: 'velto_kfw_star',
    }),
    press('ok'),
  ];

  override onLoad(): void {
    super.onLoad();
    const sun = this.thing('sun');
    sun.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.state) return;
      this.follow(sun, delta);
      if (Math.abs(sun.x) > screen.width / 2 - 50) this.did('dusk');
    });
  }
}
