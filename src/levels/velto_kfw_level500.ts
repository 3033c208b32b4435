import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level500 extends PictureCounter {
  protected readonly answer = 10;
}
