import { call, delay, jumpBy, moveBy, rotateBy, scaleBy, sequence, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import { bus } from '../engine/events.ts';
import { ClassicLevel } from './forms/classic.ts';
import { onSpread } from './forms/fingers.ts';

/** Only a pin that has grown stands in the ball's way. */
export class velto_kfw_level231 extends ClassicLevel {
  /** The pin, and the ball. */
  btn1 = node('btn1');
  btn2 = node('btn2');
  wrongNode = node('wrong');
  fallAudio = clip('velto_kfw_smash');
  isRuning = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    onSpread(this.btn1, 1.4, () => !this.isRuning);
    this.btn2.on('touch-end', () => {
      if (this.only1 && this.only2) this.bowl();
    });
  }

  private bowl(): void {
    const { x, y } = this.btn2;
    const hit = this.btn1.scale >= 1.4;
    const aside = random() > 0.5 ? -200 : 200;
    this.only2 = false;
    this.isRuning = true;
    const past = call(() => {
      this.isRuning = false;
      if (hit) return;
      const again = () => {
        this.btn2.position = { x, y };
        this.only2 = true;
        bus.emit('onRestartBtn');
      };
      this.crossOut(this.wrongNode, { at: this.btn2.position, after: again });
    });
    this.btn2.run(sequence(moveBy(0.5, hit ? 0 : aside, 550), delay(0.2), past));
    if (hit) this.after(0.35, () => this.fall());
  }

  private fall(): void {
    this.only1 = false;
    this.sound(this.fallAudio);
    this.btn1.run(spawn(rotateBy(0.1, 960), scaleBy(0.2, 0.8), jumpBy(0.2, 600, 600, 500)));
    this.after(0.2, () => this.playRightAction());
  }
}
