import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { WarmLevel } from './sets/thermometer.ts';

export class velto_kfw_level335 extends WarmLevel {
  bookNode = node('thermometer');
  protected readonly most = 180;
  protected readonly seconds = 3;
  protected override readonly pause = 1.5;
  protected override readonly tickAt = { x: 100, y: -50 };

  protected get glass(): Node {
    return this.bookNode;
  }
}
