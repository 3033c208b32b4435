import { TouchNumber } from './forms/numbers.ts';

export class velto_kfw_level350 extends TouchNumber {
  protected readonly answer = 6;
  protected override readonly pause = 1;

  protected override crossAt() {
    return { under: this.node, at: this.node.toLocal(this.countLabel.node.getWorldPosition()) };
  }
}
