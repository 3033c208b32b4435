import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level83 extends ClassicTyped {
  answers = ['中国话'];
}
