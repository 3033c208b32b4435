import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level607 extends TypedLevel {
  protected readonly answers = ['关羽'];
}
