import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { freely } from './forms/carry.ts';
import { onLift } from './forms/gestures.ts';
import { ShakenLevel } from './forms/posture.ts';

export class velto_kfw_level348 extends ShakenLevel {
  pigMoney = node();
  pig = node();
  key = node();
  hammer = node();

  override onLoad(): void {
    super.onLoad();
    this.pigMoney.active = false;
    this.decoys(this.pig);
    this.click_event1(this.key);
    this.click_event1(this.hammer);
  }

  /** A tool that breaks nothing. */
  click_event1(tool: Node): void {
    const home = tool.position;
    tool.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (this.only1) tool.position = freely(tool, event.delta);
    });
    onLift(tool, () => {
      if (!this.only1) return;
      tool.position = home;
      this.after(0.1, () => this.onBtnWrong(tool.getWorldPosition()));
    });
  }

  protected show(): void {
    this.pig.active = false;
    this.pigMoney.active = true;
  }
}
