import { velto_kfw_level386 } from './velto_kfw_level386.ts';

export class velto_kfw_level377 extends velto_kfw_level386 {
  protected override readonly answer = 10;
}
