import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { AutoLevel } from './forms/auto.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';

/** Shaken, it drops what it took. */
const CAUGHT: Look = {
  draw: 'layers',
  layers: [
    { look: 'mouse', size: [300, 300] },
    { look: 'cooked-rice', size: [120, 120], at: [-84, -86] },
  ],
};

export class velto_kfw_level383 extends AutoLevel {
  mouseSprite = part(Sprite, 'mouse');
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;
  private posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, 'SHAKE', 0.2, () => this.onBtn({ target: this.mouseSprite.node }, 9));
  }

  protected override right(): void {
    common.addVibrate();
    this.posture.stop();
    this.mouseSprite.look = CAUGHT;
    this.after(0.5, () => this.playRightAction(this.node, { x: 25, y: -30 }));
  }
  protected override autoSolve(): void {
    this.posture.isStart = true;
  }
}
