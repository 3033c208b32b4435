import { velto_kfw_level319 } from './velto_kfw_level319.ts';

export class velto_kfw_level320 extends velto_kfw_level319 {
  protected override readonly answer = 6;
}
