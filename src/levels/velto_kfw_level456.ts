import { touched } from './forms/gestures.ts';
import { SwitchLevel } from './sets/bulbs.ts';

export class velto_kfw_level456 extends SwitchLevel {
  lightArr = [0, 0, 0];
  protected readonly partners = [1, 0, null];
  private held: (() => boolean)[] = [];

  override onLoad(): void {
    this.held = this.btnArray.map((button) => touched(button));
    super.onLoad();
  }

  protected override press(i: number): void {
    super.press(i);
    if (this.lets()) this.onBtn({}, 9);
  }
  protected override lets(): boolean {
    return this.held[0]() && this.held[1]() && this.lightArr[2] === 1;
  }
}
