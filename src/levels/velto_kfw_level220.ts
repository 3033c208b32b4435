import { PictureCounter } from './forms/numbers.ts';

/** This time one of them is there. */
export class velto_kfw_level220 extends PictureCounter {
  answer = 1;
}
