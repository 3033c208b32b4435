import { moveBy, repeatForever } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { lure, within } from './forms/carry.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level396 extends StirredLevel {
  /** What comes out. */
  chicken = node('lava');
  fan = node();
  boomAudio = clip('velto_kfw_boom');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly wait = 0;

  override onLoad(): void {
    super.onLoad();
    lure(this, this.fan, within(-400, 400, true));
  }

  protected override stir(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    this.chicken.active = true;
    this.sound(this.boomAudio);
    this.chicken.parent?.run(repeatForever(moveBy(0.1, 0, 10), moveBy(0.1, 0, -10)));
  }
}
