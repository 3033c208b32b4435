import { node, nodes } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { watchPosture } from './forms/posture.ts';
import { TouchLevel } from './forms/touch.ts';

/** It was a dream. */
export class velto_kfw_level286 extends TouchLevel {
  sleepBoyRoot = node();
  awakeBoy = node();
  touchNodeGroup = nodes('drowning');
  protected override readonly pause = 1;

  override onLoad(): void {
    this.decoys(...this.touchNodeGroup);
    const shake = watchPosture(this, 'SHAKE', 0.2, () => {
      if (!this.only1) return;
      this.only1 = false;
      shake.stop();
      this.sleepBoyRoot.active = false;
      this.awakeBoy.active = true;
      common.addVibrate();
      this.after(1, () => this.playRightAction());
    });
  }
}
