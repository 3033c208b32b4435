import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level557 extends TypedLevel {
  protected readonly answers = ['410'];
}
