import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level367 extends TypedLevel {
  protected readonly answers = ['头重脚轻'];
}
