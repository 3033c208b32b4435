import { TypedLevel } from './forms/typed.ts';

export class velto_kfw_level370 extends TypedLevel {
  protected readonly answers = ['阿拉伯数字'];
}
