import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level384 extends TypedLevel {
  protected readonly answers = ['36469'];
}
