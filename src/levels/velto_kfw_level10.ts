import { call, delay, fadeIn, sequence } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { OptionLevel } from './forms/classic.ts';

/** The ring makes no sound here, and has told the host already. */
export class velto_kfw_level10 extends OptionLevel {
  rightId = 6;

  override showRedCircle(): void {
    const ring = this.redCircleNode as Node;
    ring.active = true;
    ring.run(
      sequence(
        call(() => this.notifyGameSuccess1()),
        fadeIn(0.1),
        delay(1),
        call(() => this.tickOff({ pause: this.pause, quiet: true })),
      ),
    );
  }
}
