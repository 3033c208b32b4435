import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level716 extends ChoiceLevel {}
