import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { WarmLevel } from './sets/thermometer.ts';

export class velto_kfw_level336 extends WarmLevel {
  pointNode = node('thermometer');
  protected readonly most = 115;
  protected readonly seconds = 2;
  protected override readonly rubbed = true;
  protected override readonly tickAt = { x: 200, y: -50 };

  protected get glass(): Node {
    return this.pointNode;
  }
}
