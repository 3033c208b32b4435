import { FusionLevel } from './sets/fusion.ts';

export class velto_kfw_level1001 extends FusionLevel {
  protected readonly collect = 1;
}
