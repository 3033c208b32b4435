import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';

/** Looks every now and then whether a finger keeps the money. */
export class velto_kfw_level81 extends OneCrossLevel {
  moneyNode = node();

  override onLoad(): void {
    const held = touched(this.moneyNode);
    this.poll(1.8, () => {
      if (!this.only1 || !held()) return;
      common.addVibrate();
      this.solve();
    });
  }
}
