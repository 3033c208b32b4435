import { velto_kfw_level22 } from './velto_kfw_level22.ts';

export class velto_kfw_level23 extends velto_kfw_level22 {
  override answer = 4;
  protected override pause = 2;
}
