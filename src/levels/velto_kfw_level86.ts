import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level86 extends ClassicTyped {
  answers = ['傻瓜'];
}
