import { call, sequence } from '../engine/actions.ts';
import { hopTwice } from './forms/animations.ts';
import { drop, FencedStepLevel, own } from './forms/steps.ts';

export class velto_kfw_level837 extends FencedStepLevel {
  protected override readonly drags = ['book', 'drumstick', 'egg'];
  protected readonly steps = [
    own('third', { show: 'wand2', hide: 'wand1', sound: null }),
    drop('wand2', 'egg', { show: 'egg1' }),
    drop('egg1', 'child', { show: 'hero', sound: 'velto_kfw_jump', after: () => this.cheer() }),
  ];
  count = 0;

  /** Shaken out at the third tap. */
  onClickMagicwandk(): void {
    if (this.state !== 0) return;
    this.playBtnSound();
    if (++this.count > 2) this.did('third');
  }

  private cheer(): void {
    this.thing('hero').run(
      sequence(
        hopTwice(),
        call(() => this.playRightAction()),
      ),
    );
  }
}
