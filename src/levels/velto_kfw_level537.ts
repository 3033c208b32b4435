import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level537 extends ChoiceLevel {
  protected override readonly pause = 1;
}
