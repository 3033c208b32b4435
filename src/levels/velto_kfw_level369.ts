import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level369 extends TypedLevel {
  protected readonly answers = ['前功尽弃'];
}
