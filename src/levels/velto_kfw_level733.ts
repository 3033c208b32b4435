import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import type { Look } from '../engine/look/textures.ts';
import { DropLevel } from './forms/drop.ts';

/** A quilt keeps the cold in as well. */
export class velto_kfw_level733 extends DropLevel {
  quiltSpriteFrame: Look = 'own/quilt-ice';

  protected override right(): void {
    const [quilt] = this.bagArray;
    const ice = this.bagArray[this.last];
    quilt.run(
      sequence(
        spawn(moveTo(0.1, ice.x, ice.y), scaleTo(0.1, 1.1)),
        call(() => {
          this.relook(quilt, this.quiltSpriteFrame);
          quilt.scale = 0.55;
          ice.active = false;
          this.tickBy(ice);
        }),
      ),
    );
  }
}
