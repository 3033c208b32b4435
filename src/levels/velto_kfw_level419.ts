import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level419 extends TypedLevel {
  protected readonly answers = ['东方不败'];
}
