import { node } from '../engine/bindings.ts';
import { LineUpCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level707 extends LineUpCounter {
  contentNode = node('content');
  protected readonly answer = 10;
  protected readonly columns = 5;

  protected heights(height: number): [number, number, number] {
    return [height + 30, 10 - height, height];
  }

  protected override wrong(): void {
    this.playWrongAction(this.contentNode, this.box.position);
  }
}
