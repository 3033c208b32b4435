import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level365 extends TypedLevel {
  protected readonly answers = ['合肥'];
}
