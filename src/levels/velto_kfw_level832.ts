import { call, repeat, scaleTo, sequence } from '../engine/actions.ts';
import { hopTwice } from './forms/animations.ts';
import { drop, StepLevel } from './forms/steps.ts';

/** A word of the question is what he needs. */
export class velto_kfw_level832 extends StepLevel {
  protected readonly steps = [
    drop('word', 'hero1', { show: ['hero1', 'light'], sound: 'velto_kfw_bloom', after: () => this.revive() }),
  ];

  private revive(): void {
    const [light, tired, hero] = ['light', 'hero1', 'hero2'].map((name) => this.thing(name));
    for (const one of [light, tired]) one.run(repeat(3, scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
    this.after(1.2, () => {
      light.active = false;
      tired.active = false;
      hero.active = true;
      hero.run(
        sequence(
          hopTwice(),
          call(() => this.playRightAction()),
        ),
      );
    });
  }

  onPlayVideo(): void {
    if (this.open) this.askVideo();
  }
}
