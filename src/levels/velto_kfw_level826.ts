import { clip, node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { cst } from '../script/config/GameConst.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { pulse } from './forms/animations.ts';
import { Level } from './forms/level.ts';

/** Wherever it is spun, it stops at the same stall. */
export class velto_kfw_level826 extends Level {
  luckDialNode2 = node('wheel');
  startBtnNode = node('startBtn');
  videoUI = node('popup');
  nameLabel = part(Label, 'prize');
  getBtn = node();
  successBtn = node('successBtn');
  giftAudio = clip('velto_kfw_gift');
  is_begin = false;
  private over = false;
  private spun = 0;

  protected get open(): boolean {
    return !this.over;
  }

  override onLoad(): void {
    pulse(this.startBtnNode);
  }

  onStartBtn(): void {
    this.playBtnSound();
    if (this.is_begin || this.videoUI.active) return;
    this.is_begin = true;
    this.spun = 0;
  }

  protected override tick(dt: number): void {
    if (!this.is_begin) return;
    this.spun += dt;
    const wheel = this.luckDialNode2;
    if (this.spun < 3) {
      wheel.rotation += 10 * (this.spun + (this.spun < 1 ? 0.5 : 1));
      return;
    }
    wheel.rotation = 0;
    this.is_begin = false;
    this.after(0.5, () => this.showVideoUI());
  }

  showVideoUI(): void {
    this.sound(this.giftAudio);
    this.videoUI.active = true;
    this.nameLabel.string = '成为摊车摊主';
    this.successBtn.active = false;
    pulse(this.getBtn);
    this.after(2, () => {
      this.successBtn.active = true;
    });
  }

  onGetBtn(): void {
    this.playBtnSound();
    common.QQPlayLookVideo(cst.VideoADType.NORMAL, (watched) => {
      if (watched && this.node.isValid) this.getBtn.active = false;
      common.sceneMgr?.showTipsUI(watched ? '恭喜你，喜提摊车一辆！' : '观看完整视频领取奖励');
    });
  }

  onSuccessBtn(): void {
    if (this.over) return;
    this.over = true;
    this.playBtnSound();
    this.notifyGameSuccess1();
    this.after(0.1, () => {
      this.notifyGameSuccess2();
      this.videoUI.active = false;
    });
  }
}
