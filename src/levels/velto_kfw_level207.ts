import { node } from '../engine/bindings.ts';
import { pulse } from './forms/animations.ts';
import { FREE, onLoose, onStill } from './forms/drag.ts';
import { countSpecial, onShared } from './forms/share.ts';
import { VideoPage } from './sets/page.ts';

/** What the god of the river didn't name lies under one of the two. */
export class velto_kfw_level207 extends VideoPage {
  btnNode = [node('btn1'), node('btn3')];
  protected readonly code = 207;

  override onLoad(): void {
    super.onLoad();
    const [video] = this.btnNode;
    countSpecial('9teshuguanqia16');
    for (const button of this.btnNode) pulse(button);
    onLoose(video, { x: FREE, y: [-410, 350] });
    onStill(video, () => this.onPlayVideoBtn());
    onShared(this, () => this.playRightAction());
  }

  protected reward(): void {
    this.playRightAction();
  }
}
