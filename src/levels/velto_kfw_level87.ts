import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level87 extends ClassicTyped {
  answers = ['巴黎'];
}
