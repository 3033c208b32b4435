import { node } from '../engine/bindings.ts';
import { LineUpCounter } from './forms/hidden-counts.ts';

/** One lies under another. */
export class velto_kfw_level620 extends LineUpCounter {
  contentNode = node('content');
  protected readonly answer = 4;
  protected readonly columns = 2;

  protected heights(height: number): [number, number, number] {
    return [172, -83, height / 2 - 50];
  }

  protected override wrong(): void {
    this.playWrongAction(this.contentNode, this.box.position);
  }
}
