import { repeatForever, scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { WearLevel } from './forms/rub.ts';

/** Wood that is rubbed catches fire in the end. */
export class velto_kfw_level333 extends WearLevel {
  fireNode = node();
  protected readonly wear = 5;

  protected override get subject(): Node {
    return this.pointNode;
  }
  protected override right(target: Node): void {
    target.active = false;
    this.fireNode.active = true;
    this.fireNode.run(repeatForever(scaleTo(0.1, 2), scaleTo(0.1, 2.2)));
    this.tickBy(target, 40, -60);
  }
}
