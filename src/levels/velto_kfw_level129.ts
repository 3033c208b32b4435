import { moveTo } from '../engine/actions.ts';
import { velto_kfw_level128 } from './velto_kfw_level128.ts';

/** The two last of them stand up where they go; the others make room. */
const PLACES = [
  [-179, 200],
  [56, 201],
  [-98, 204],
  [-52, 195],
  [146, 239],
  [147, 162],
] as const;

export class velto_kfw_level129 extends velto_kfw_level128 {
  override answer = 51181;

  override showRun(): void {
    this.matchNode.forEach((match, i) => {
      const [x, y] = PLACES[i];
      match.run(moveTo(1, x, y));
      if (i > 3) match.rotation = 270;
    });
    this.playRightAction();
  }
}
