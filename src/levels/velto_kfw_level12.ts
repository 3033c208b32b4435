import { nodes } from '../engine/bindings.ts';
import { DragLevel, lies } from './forms/drag.ts';

export class velto_kfw_level12 extends DragLevel {
  pigNode = nodes('pig');
  plateNode = nodes('plate');

  /** Each bun on a plate of its own. */
  protected right(): boolean {
    const on = (bun: number, plate: number) => lies(this.pigNode[bun], this.plateNode[plate], [-180, 180], [-50, 150]);
    return (on(0, 0) && on(1, 1)) || (on(0, 1) && on(1, 0));
  }
}
