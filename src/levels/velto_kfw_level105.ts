import { velto_kfw_level102 } from './velto_kfw_level102.ts';

export class velto_kfw_level105 extends velto_kfw_level102 {
  override answer = 0;
}
