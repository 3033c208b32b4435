import { moveByX, repeat, rotateTo, spawn } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { velto_kfw_level492 } from './velto_kfw_level492.ts';

/** Who takes only one gets neither. */
export class velto_kfw_level421 extends velto_kfw_level492 {
  bookNode = nodes('item');

  override setUpTouch(one: Node, k: number): void {
    super.setUpTouch(one, k);
    const lean = (seconds: number, turn: number, x: number) => spawn(rotateTo(seconds, turn), moveByX(seconds, x));
    one.on('touch-start', () => {
      one.run(repeat(2, lean(0.05, 5, 10), lean(0.1, -5, -20), lean(0.05, 0, 10)));
    });
  }
}
