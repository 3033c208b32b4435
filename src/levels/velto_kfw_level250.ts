import { velto_kfw_level239 } from './velto_kfw_level239.ts';

export class velto_kfw_level250 extends velto_kfw_level239 {
  override answer = 12;
  protected override readonly max = Number.POSITIVE_INFINITY;
}
