import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level532 extends PictureCounter {
  protected readonly answer = 16;
}
