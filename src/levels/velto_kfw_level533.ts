import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level533 extends PictureCounter {
  protected readonly answer = 20;
}
