// Both ends are held at the same time.

import { nodes } from '../../engine/bindings.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { allTouched } from '../forms/gestures.ts';
import { OneCrossLevel } from '../forms/options.ts';

export abstract class BothEnds extends OneCrossLevel {
  btnNode = nodes('hold');
  /** What was tapped a moment ago. */
  private readonly recent = new Set<number>();

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.poll(0.05, () => {
      if (this.only1 && held()) this.solve();
    });
  }

  /** One end right after the other means both, too. */
  override onBtn(event: TouchEvent, data: string): void {
    const part = Number(data);
    this.recent.add(part);
    this.after(1.5, () => this.recent.delete(part));
    if (this.only1 && this.recent.has(1) && this.recent.has(2)) this.solve();
    else super.onBtn(event, data);
  }
}
