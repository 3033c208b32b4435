import { FusionLevel } from './sets/fusion.ts';

export class velto_kfw_level1002 extends FusionLevel {
  protected readonly collect = 2;
  protected override readonly lastWait = 0.2;
}
