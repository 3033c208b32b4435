import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level386 extends CounterLevel {
  contentNode = node('content');
  protected readonly answer: number = 0;

  protected override right(): void {
    this.playRightAction(this.box, { x: 25, y: -80 });
  }
  protected override wrong(target?: Node): void {
    this.playWrongAction(this.contentNode, target?.position);
  }
}
