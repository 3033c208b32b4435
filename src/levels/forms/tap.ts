import { Component } from '../../engine/component.ts';
import { lively } from '../../engine/lively.ts';
import { loop } from '../../engine/loop.ts';
import { type Onlooker, type RawTouch, touches } from '../../engine/touch.ts';

/** Shows a growing ring wherever a finger touches the screen. */
export class fw_hvq_TapEffecter extends Component implements Onlooker {
  /** Final diameter of the ring in px. */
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
