import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level148 extends ClassicTyped {
  answers = ['杨桃'];
}
