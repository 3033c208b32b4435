import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level149 extends ClassicTyped {
  answers = ['真相大白'];
}
