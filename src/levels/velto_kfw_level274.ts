import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { SlotLevel, type Verdict } from './sets/figures.ts';

export class velto_kfw_level274 extends SlotLevel {
  protected root = node('ballRoot');
  targetNodeGroup = nodes('target');
  protected readonly moves = 3;
  protected readonly reach = 40;

  protected get places(): Node[] {
    return this.targetNodeGroup;
  }

  override onLoad(): void {
    super.onLoad();
    for (const ball of this.pieces) ball.on('touch-end', () => this.playBtnSound());
  }

  /** The three corners have gone. */
  checkResult(): Verdict {
    if (this.targetNodeGroup.every((place) => place.childCount) && this.moved('0', '6', '9')) return 'won';
    return this.remainTims ? 'play on' : 'lost';
  }
}
