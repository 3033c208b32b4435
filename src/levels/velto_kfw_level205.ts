import { delay, fadeIn, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { pulse } from './forms/animations.ts';
import { countSpecial } from './forms/share.ts';
import { VideoPage } from './sets/page.ts';

/** Its appeal comes line by line; then the buttons. */
export class velto_kfw_level205 extends VideoPage {
  labelNode = nodes('label');
  /** Video, refuse, thanks. */
  btnNode = nodes('btn');
  shadeNode = node('refuseShade');
  shade1Node = node('videoShade');
  protected readonly code = 205;

  override onLoad(): void {
    super.onLoad();
    const [video, refuse] = this.btnNode;
    countSpecial('9teshuguanqia10');
    this.labelNode.forEach((label, i) => {
      label.run(sequence(delay(1.4 * i), fadeIn(0.8)));
    });
    this.after(8.4, () => {
      video.run(fadeIn(0.8));
      pulse(video);
      this.shade1Node.active = false;
    });
    this.after(13.6, () => {
      refuse.run(fadeIn(0.8));
      this.shadeNode.active = false;
    });
  }

  protected reward(): void {
    const [, refuse, thanks] = this.btnNode;
    refuse.active = false;
    thanks.active = true;
    this.shadeNode.active = false;
  }

  next(): void {
    this.playRightAction();
    countSpecial('9teshuguanqia12');
  }
}
