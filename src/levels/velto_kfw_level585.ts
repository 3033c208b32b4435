import { levelNumber } from './forms/host.ts';
import { velto_kfw_level581 } from './velto_kfw_level581.ts';

/** The number to find stands above the scene: it is the level's own. */
export class velto_kfw_level585 extends velto_kfw_level581 {
  override start(): void {
    const at = levelNumber(this.node);
    if (at) this.redCircle.position = at;
  }
}
