import { node } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { onStrip, onTap } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** One more stands beyond the edge. */
export class velto_kfw_level258 extends TouchLevel {
  touchNode = node();
  content = node();
  boxes = [1, 2, 3].map((i) => node(`case${i}`));
  case4 = node('case4');
  protected override readonly crossRides = false;

  override onLoad(): void {
    this.case4.x = Math.max(this.case4.x, screen.width / 2 + 130);
    onStrip(this.touchNode, this.content, [-screen.width, 0], () => this.only1);
    this.decoys(...this.boxes);
    onTap(this.case4, () => {
      if (this.only1) this.playRightAction();
    });
  }
}
