import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level364 extends TypedLevel {
  protected readonly answers = ['青岛'];
}
