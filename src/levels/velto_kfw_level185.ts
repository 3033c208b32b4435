import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level185 extends ClassicTyped {
  answers = ['威'];
}
