import { node, nodes } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { ConfirmLevel } from './forms/classic.ts';
import { stopDrags } from './forms/drag.ts';

/** The second and the sixth are the zeros: side by side they are more than any number. */
const ZEROS = [1, 5];

export class velto_kfw_level18 extends ConfirmLevel {
  frameNode = node('frame');
  numNode = nodes('num');

  private get zeros(): Node[] {
    return ZEROS.map((i) => this.numNode[i]);
  }

  protected right(): boolean {
    const frame = itemBox(this.frameNode);
    const [a, b] = this.zeros;
    const alone = this.numNode.every((tile, i) => frame.has(tile.position) === ZEROS.includes(i));
    return alone && Math.abs(a.y - b.y) < 45 && Math.abs(a.x - b.x) < 150;
  }

  protected override solve(): void {
    stopDrags(this.node);
    const { x, y } = this.frameNode;
    this.zeros.forEach((zero, i) => {
      zero.position = { x: x + (i ? 48 : -48), y };
    });
    super.solve();
  }
}
