import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level368 extends TypedLevel {
  protected readonly answers = ['得寸进尺'];
}
