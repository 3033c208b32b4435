import { call, fadeTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { HeldLevel } from './forms/posture.ts';

export class velto_kfw_level550 extends HeldLevel {
  wanter = node();
  protected readonly gesture = 'SIDE_LIE_TOWARD_RIGHT';
  protected override readonly rightId = 9;

  protected reveal(): void {
    const flash = [255, 150, 255, 150].map((opacity) => fadeTo(0.2, opacity));
    this.wanter.run(
      sequence(
        ...flash,
        call(() => this.playRightAction(this.node, { x: 191, y: 148 })),
      ),
    );
  }
}
