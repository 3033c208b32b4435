import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level221 extends PictureCounter {
  answer = 0;
}
