import { node } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import { appear, spin } from '../anime/xgf_hvq_AnimeLib.ts';

/** Shows that something takes its time; what comes at once needs no word. */
export class Waiting extends Component {
  wheel = node();
  delay = 0.3;

  override onLoad(): void {
    spin(this.wheel, 1.6);
  }

  override onEnable(): void {
    this.cancel();
    this.node.opacity = 0;
    this.after(this.delay, () => appear(this.node, 0.2));
  }
}
