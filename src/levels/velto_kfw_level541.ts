import { AwayLevel } from './sets/away.ts';

export class velto_kfw_level541 extends AwayLevel {
  protected override readonly loose = true;
}
