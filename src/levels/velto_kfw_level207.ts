import { node } from '../engine/bindings.ts';
import { pulse } from './forms/animations.ts';
import { onLoose } from './forms/drag.ts';
import { onShared } from './forms/host.ts';
import { BLUE, GREEN, ground, key, level, tap, thing, YELLOW } from './forms/scene.ts';
import { countSpecial } from './forms/share.ts';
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
    onLoose(video, () => this.onPlayVideoBtn());
    onShared(this, () => this.playRightAction());
  }

  protected reward(): void {
    this.playRightAction();
  }
}

export default level(
  velto_kfw_level207,
  {
    ask: '神奇的按钮掉进了河里。\n河神问：“你掉的是蓝按钮，\n还是绿按钮？”',
    hint: '河神手底下，还压着一个。',
    answer: '都不是！把蓝按钮拖开，底下就是那个“神奇的按钮”。',
    praise: '河神：这么诚实，三个都送你！',
  },
  [
    ground('river', -470, { draw: 'waves', fill: BLUE, height: 14 }, 950),
    thing('god', [0, 170], 'man-mage-light', 300),
    key('btn2', [-180, -110], '神奇的按钮', tap('playRightAction'), [250, 110], YELLOW),
    key('btn1', [-180, -110], '观看视频短片\n解锁本关', null, [300, 150], '#7fc4ff'),
    key('btn3', [180, -300], '看短片\n过关', tap('onPlayVideoBtn'), [300, 150], GREEN),
  ],
  { tick: [0, 60] },
);
