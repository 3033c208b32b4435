import { rotateBy } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { HeldLevel } from './forms/posture.ts';

export class velto_kfw_level648 extends HeldLevel {
  bagArray = nodes('die');
  diceSpriteFrame!: Look;
  protected readonly gesture = 'SHAKE';
  protected override readonly tickAt = { x: 25, y: -300 };

  protected reveal(): void {
    for (const die of this.bagArray) {
      this.relook(die, this.diceSpriteFrame);
      die.run(rotateBy(0.3, 720));
    }
    this.after(0.4, () => this.playRightAction());
  }
}
