import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { AutoLevel } from './forms/auto.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';

/** The count leaves out the six, but a nine is one when the phone stands on its head. */
export class velto_kfw_level682 extends AutoLevel {
  textLabel = part(Label, 'number');
  finshNum = 0;
  private hold!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.hold = watchPosture(this, 'HANDSTAND', 0.3, () => {
      if (this.finshNum !== 9) return;
      this.isFinsh = true;
      this.onBtn({}, 2);
    });
  }

  clickBtn(_event: unknown, data: string): void {
    if (this.isEnd) return;
    this.clickMusic();
    const step = Number(data);
    this.finshNum += step;
    if (this.finshNum === 6) this.finshNum += step;
    this.textLabel.string = String(this.finshNum);
  }

  protected override autoSolve(): void {
    this.hold.isStart = true;
  }

  protected override right(): void {
    this.hold.stop();
    common.addVibrate();
    this.playRightAction(this.node, { x: -46, y: -217 });
  }
}
