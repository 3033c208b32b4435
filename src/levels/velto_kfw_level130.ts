import { velto_kfw_level108 } from './velto_kfw_level108.ts';

export class velto_kfw_level130 extends velto_kfw_level108 {
  override answer = 3;
  protected override readonly walk = [
    [-70, 89, 3],
    [300, 89, 5],
    [-70, 89, 5],
  ] as const;

  override playFalseAction(): void {
    if (this.only2) this.playWrongAction();
  }
}
