import { node } from '../engine/bindings.ts';
import { touched } from './forms/gestures.ts';
import { StirredLevel } from './forms/posture.ts';
import { phone } from './forms/props.ts';
import { level, tap, text } from './forms/scene.ts';

export class velto_kfw_level318 extends StirredLevel {
  homeBtnNode = node();
  blackNode = node();
  isRuning = false;
  timer1 = 0;
  protected readonly gesture = 'FRONT';
  protected override readonly seconds = 0.5;
  private pressed: () => boolean = () => false;
  protected override readonly crossAt = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.pressed = touched(this.homeBtnNode);
  }

  /** A long press lights the screen for three seconds. */
  protected override tick(dt: number): void {
    if (this.isEnd || this.isRuning) return;
    this.timer1 = this.pressed() ? this.timer1 + dt : 0;
    if (this.timer1 <= 1) return;
    this.timer1 = 0;
    this.isRuning = true;
    this.playBtnSound();
    this.blackNode.active = !this.blackNode.active;
    this.after(3, () => {
      this.isRuning = false;
      this.blackNode.active = true;
    });
  }
}

export default level(
  velto_kfw_level318,
  {
    ask: '放下这台设备。',
    hint: '说的不是画里那台。',
    answer: '说的是你手里这台：把手机平放在桌上。',
    praise: '手机躺下了，你的眼睛也歇歇。',
  },
  phone([text('says', [0, 60], '不是我，\n是你手里\n那台！', 60)], { click: tap('onBtn', 1) }),
);
