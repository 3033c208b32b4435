import { velto_kfw_level110 } from './velto_kfw_level110.ts';

export class velto_kfw_level111 extends velto_kfw_level110 {
  override answers = ['平'];
}
