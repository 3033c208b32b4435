import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level531 extends PictureCounter {
  protected readonly answer = 9;
}
