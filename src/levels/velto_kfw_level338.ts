import { repeatForever, rotateBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level338 extends StirredLevel {
  rightGril = node('wheel');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly tickAt = { x: 179, y: -293 };

  protected override tick(): void {
    if (!this.isEnd && this.posture.isStart) this.rightGril.rotation += 1;
  }

  protected override stir(): void {
    this.rightGril.run(repeatForever(rotateBy(5, 360)));
  }
}
