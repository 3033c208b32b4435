import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';
import { TouchLevel } from './forms/touch.ts';

/** With a mouse alone nobody can hold the tube and shake as well. */
const staysCovered = navigator.maxTouchPoints === 0;

export class velto_kfw_level287 extends TouchLevel {
  unMixTube = node();
  mixTube = node();
  emptyTube = node();
  water = node();
  touchNode = node();
  protected override readonly guarded = false;
  protected override readonly pause = 1;
  private shake!: PostureHold;

  override onLoad(): void {
    const cover = (on: boolean) => () => {
      if (this.only1) this.isClicked = on;
    };
    this.touchNode.on('touch-start', cover(true));
    this.touchNode.on('touch-end', cover(staysCovered));
    this.touchNode.on('touch-cancel', cover(false));
    this.decoys(this.unMixTube);
    this.shake = watchPosture(this, 'SHAKE', 0.2, () => {
      if (this.only1) this.checkResult();
    });
  }

  checkResult(): void {
    this.only1 = false;
    common.addVibrate();
    this.unMixTube.active = false;
    if (this.isClicked) {
      this.shake.stop();
      this.mixTube.active = true;
      this.after(1, () => this.playRightAction());
      return;
    }
    this.water.active = true;
    this.emptyTube.active = true;
    this.onBtn(this.emptyTube);
    this.after(1.5, () => this.reset());
  }

  reset(): void {
    this.only1 = true;
    this.emptyTube.active = false;
    this.water.active = false;
    this.unMixTube.active = true;
  }
}
