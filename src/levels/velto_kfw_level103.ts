import type { Node } from '../engine/node.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** Neither of its crosses holds anything up. */
export class velto_kfw_level103 extends ClassicCounter {
  answer = 9;

  playFlaseaction(): void {
    this.playFalseAction();
  }

  protected override miss(cross?: Node): void {
    this.crossOut(cross ?? this.wrongNode);
  }
}
