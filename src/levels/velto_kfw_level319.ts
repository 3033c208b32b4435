import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level319 extends CounterLevel {
  contentNode = node('content');
  protected readonly answer: number = 12;

  protected override right(): void {
    const { x, y } = this.box;
    this.playRightAction(this.node, { x: x + 30, y });
  }
  protected override wrong(target?: Node): void {
    this.playWrongAction(this.contentNode, target?.position);
  }
}
