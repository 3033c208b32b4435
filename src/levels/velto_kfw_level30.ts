import { hide, moveBy, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { clock, random } from '../engine/clock.ts';
import { Label } from '../engine/label.ts';
import { ConfirmLevel } from './forms/classic.ts';
import { onSwipe } from './forms/gestures.ts';

const two = (value: number) => String(value).padStart(2, '0');

/** Both clocks and the time of day mislead: the time is the player's own. */
export class velto_kfw_level30 extends ConfirmLevel {
  sunNode = node();
  moonNode = node();
  /** The four digits that were typed. */
  timeLabel = [1, 2, 3, 4].map((i) => part(Label, `digit${i}`));
  clockNode1 = node('clock1');
  clock1HandNode = nodes('hand');
  clock2TimeLabel = [part(Label, 'hours'), part(Label, 'minutes')];
  clickCount = 0;
  clock1HourStartRotation = 30 * Math.floor(random() * 12);
  /** Minute and hour of the digital clock. */
  time1 = Math.floor(random() * 60);
  time2 = Math.floor(random() * 24);

  override onLoad(): void {
    this.clearSlots();
    this.showTime();
    onSwipe(this.clockNode1, (way) => {
      if (way === 'left' || way === 'right') {
        this.clockNode1.run(sequence(moveBy(0.5, way === 'left' ? -1000 : 1000, 0), hide()));
      }
    });
    this.poll(1, () => {
      if (this.clockNode1.active) return;
      this.time1 = (this.time1 + 1) % 60;
      if (!this.time1) this.time2 = (this.time2 + 1) % 24;
      this.showTime();
    });
  }

  protected override tick(dt: number): void {
    const [hours, minutes] = this.clock1HandNode;
    if (!this.clockNode1.active) return;
    minutes.rotation += 10 * dt;
    hours.rotation = this.clock1HourStartRotation + minutes.rotation / 12;
  }

  private showTime(): void {
    const [hours, minutes] = this.clock2TimeLabel;
    hours.string = two(this.time2);
    minutes.string = two(this.time1);
  }

  private clearSlots(): void {
    for (const { node } of this.timeLabel) node.active = false;
    this.clickCount = 0;
  }

  onSunBtn(): void {
    this.setDay(false);
  }
  onMoonBtn(): void {
    this.setDay(true);
  }
  private setDay(day: boolean): void {
    this.playBtnSound();
    this.sunNode.active = day;
    this.moonNode.active = !day;
  }

  onNumBtn(_event: unknown, digit: string): void {
    const slot = this.timeLabel[this.clickCount];
    if (!this.free || !slot) return;
    this.playBtnSound();
    slot.string = digit;
    slot.node.active = true;
    this.clickCount++;
  }
  onClearBtn(): void {
    if (!this.free) return;
    this.playBtnSound();
    this.clearSlots();
  }

  protected right(): boolean {
    const now = clock.date();
    const typed = this.timeLabel.slice(0, this.clickCount).map((slot) => slot.string);
    return typed.join('') === two(now.getHours()) + two(now.getMinutes());
  }

  protected override miss(): void {
    this.clearSlots();
    super.miss();
  }
}
