import { velto_kfw_level239 } from './velto_kfw_level239.ts';

export class velto_kfw_level249 extends velto_kfw_level239 {
  override answer = 21;
  protected override readonly max = Number.POSITIVE_INFINITY;
}
