import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level85 extends ClassicTyped {
  answers = ['密码'];
}
