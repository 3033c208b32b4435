import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level219 extends PictureCounter {
  answer = 10;
}
