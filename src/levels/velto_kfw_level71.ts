import { call, delay, fadeOut, moveTo, sequence } from '../engine/actions.ts';
import { clip, node, nodes } from '../engine/bindings.ts';
import { keyIcon } from './forms/host.ts';
import { ClassicKeypad } from './forms/numbers.ts';

/** No number opens the safe: the key hangs in the bar above. */
export class velto_kfw_level71 extends ClassicKeypad {
  keyBtn = node();
  endPosNode = node();
  /** Closed and open. */
  safeNode = nodes('safe');
  addKeyAudio = clip('velto_kfw_addKey');
  /** The key hasn't been used. */
  only3 = true;
  answer = '';

  override onLoad(): void {
    this.keyBtn.position = keyIcon(this.node) ?? this.keyBtn.position;
  }

  protected override get open(): boolean {
    return this.only1 && this.only3;
  }
  protected override get free(): boolean {
    return super.free && this.only3;
  }

  onKeyBtn(): void {
    if (!this.only3) return;
    this.only3 = false;
    this.sound(this.addKeyAudio);
    this.notifyGameSuccess1();
    const { x, y } = this.endPosNode;
    this.keyBtn.run(
      sequence(
        moveTo(1.2, x, y),
        call(() => this.setSafe()),
        fadeOut(0.1),
        delay(1),
        call(() => this.playRightAction()),
      ),
    );
  }

  setSafe(): void {
    const [closed, open] = this.safeNode;
    closed.active = false;
    open.active = true;
  }

  override playRightAction(): void {
    this.tickOff({ pause: this.pause, quiet: true });
  }
}
