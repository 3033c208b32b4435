import { Component } from '../../engine/component.ts';
import { lively } from '../../engine/lively.ts';
import { loop } from '../../engine/loop.ts';
import { type Onlooker, type RawTouch, touches } from '../../engine/touch.ts';

/** A finger leaves a ring of ink where it lands, whatever it hits. */
export class fw_hvq_TapEffecter extends Component implements Onlooker {
  /** How large the ring grows. */
  radio = 45;

  override onEnable(): void {
    touches.onlookers.add(this);
  }
  override onDisable(): void {
    touches.onlookers.delete(this);
  }

  coming({ kind, at }: RawTouch): void {
    if (kind === 'start' && !loop.stands(this.node)) lively.ring(at, this.radio);
  }
  handed(): void {}
}
