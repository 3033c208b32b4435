import { velto_kfw_level31 } from './velto_kfw_level31.ts';

/** From the ninth tap on, the count lags one behind. */
export class velto_kfw_level32 extends velto_kfw_level31 {
  protected override shown(taps: number): number {
    return taps < 9 ? taps : taps - 1;
  }
}
