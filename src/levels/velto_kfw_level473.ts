import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level473 extends TypedLevel {
  protected readonly answers = ['CD', 'cd'];
}
