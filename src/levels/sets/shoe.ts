// Nothing wipes a shoe like a finger.

import { WearLevel } from '../forms/rub.ts';

export abstract class ShoeLevel extends WearLevel {
  protected readonly wear = 8;
}
