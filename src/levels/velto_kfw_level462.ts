import { call, fadeIn, moveByY, sequence, spawn } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { VainHeldLevel } from './forms/posture.ts';

/** What is down a well falls out when the well is upside down. */
export class velto_kfw_level462 extends VainHeldLevel {
  protected readonly gesture = 'HANDSTAND';

  protected eggOpenAniamtion(): void {
    const ball = this.bagArray[this.last].child(0) as Node;
    ball.active = true;
    ball.opacity = 0;
    ball.run(
      sequence(
        spawn(fadeIn(0.1), moveByY(0.3, 200)),
        call(() => this.playRightAction()),
      ),
    );
  }
}
