import { velto_kfw_level578 } from './velto_kfw_level578.ts';

export class velto_kfw_level579 extends velto_kfw_level578 {
  protected override readonly answer = 9;
  protected override readonly range = [0.5, 1] as const;
  protected override readonly sizes = [0.4, 0.6] as const;

  protected override grown(scale: number): boolean {
    return scale > 0.5;
  }
}
