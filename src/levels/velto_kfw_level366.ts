import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level366 extends TypedLevel {
  protected readonly answers = ['长沙'];
}
