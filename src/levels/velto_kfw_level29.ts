import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** Chosen: the first, second and fifth. */
const EVEN = [true, true, false, false, true, false];

export class velto_kfw_level29 extends ConfirmLevel {
  btnNode = nodes('btn');

  onBtn(_event: unknown, data: string): void {
    if (!this.free) return;
    this.playBtnSound();
    const chosen = this.grey(this.btnNode[Number(data) - 1]);
    chosen.active = !chosen.active;
  }

  protected right(): boolean {
    return this.btnNode.every((option, i) => this.grey(option).active === EVEN[i]);
  }

  private grey(option: Node): Node {
    return option.child('gray') as Node;
  }
}
