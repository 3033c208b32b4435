import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level222 extends PictureCounter {
  answer = 7;
}
