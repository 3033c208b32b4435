import { repeat, scaleTo } from '../engine/actions.ts';
import { beat } from './forms/animations.ts';
import { touched } from './forms/gestures.ts';
import { drop, FencedStepLevel, own } from './forms/steps.ts';

export class velto_kfw_level836 extends FencedStepLevel {
  protected override readonly drags = ['gun', 'shield'];
  protected readonly steps = [
    own('free', { sound: null }),
    drop('handle', 'shield', { show: 'wand', sound: null }),
    drop('wand', 'child', { show: ['child', 'light'], sound: 'velto_kfw_bloom', after: () => this.grow() }),
  ];

  override onLoad(): void {
    super.onLoad();
    const [pan, handle] = [this.thing('pan'), this.thing('handle')];
    const held = touched(pan);
    handle.on('touch-end', () => {
      if (held()) this.did('free');
    });
  }

  private grow(): void {
    const [child, light, hero, wave, monster] = ['child', 'light', 'hero', 'wave', 'monster'].map((name) =>
      this.thing(name),
    );
    for (const one of [child, light]) one.run(repeat(3, scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
    this.after(1.2, () => {
      child.active = false;
      light.active = false;
      hero.active = true;
      beat(wave, monster, this);
    });
    this.after(2.8, () => this.playRightAction());
  }
}
