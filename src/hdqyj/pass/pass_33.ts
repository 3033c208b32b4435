import { SixAreas } from '../SixAreas.ts';

export class pass_33 extends SixAreas {
  protected override readonly goal = 5;
}
