import { clock } from '../../engine/clock.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';

/** Coarse enough for what trembles. What moves for ever is no news. */
function stateOf(node: Node): string {
  if (!node.active) return '';
  if (node.plays.some(({ seconds }) => seconds === Number.POSITIVE_INFINITY)) return '~';
  const { x, y, rotation, scaleX, scaleY, opacity } = node;
  const own = [x, y, rotation, scaleX * 20, scaleY * 20, opacity / 16].map(Math.round).join();
  return `${own}${node.get(Label)?.string ?? ''}(${node.children.map(stateOf).join(';')})`;
}

/** Notices when a picture comes to rest. */
export class Watch {
  private state = '';
  private since = 0;

  /** For how many ms it has stood still; to be called in every step. */
  stillness(picture: Node): number {
    const state = stateOf(picture);
    if (state !== this.state) [this.state, this.since] = [state, clock.elapsed];
    return clock.elapsed - this.since;
  }
}
