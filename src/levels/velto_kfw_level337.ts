import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { onLift } from './forms/gestures.ts';
import { StirredLevel } from './forms/posture.ts';

/** A touch only warms it; shaken, the column drops. */
export class velto_kfw_level337 extends StirredLevel {
  rightGril = node('column');
  isRuning = false;
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly tickAt = { x: 200, y: -50 };

  override onLoad(): void {
    super.onLoad();
    const glass = this.rightGril.parent as Node;
    glass.on('touch-start', () => {
      this.isRuning = !this.isEnd;
    });
    onLift(glass, () => this.stop());
  }

  private stop(): void {
    if (!this.isRuning) return;
    this.isRuning = false;
    this.onBtn({ target: this.rightGril.parent as Node }, 2);
  }

  protected override tick(): void {
    const column = this.rightGril;
    if (this.isEnd) return;
    column.height = Math.min(240, Math.max(130, column.height + (this.isRuning ? 1 : -1)));
    if (column.height === 240) this.stop();
  }

  protected override stir(): void {
    this.rightGril.active = false;
  }
}
