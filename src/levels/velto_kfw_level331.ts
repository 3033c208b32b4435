import { WearLevel } from './forms/rub.ts';

export class velto_kfw_level331 extends WearLevel {
  protected readonly wear = 8;
}
