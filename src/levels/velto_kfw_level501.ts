import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level501 extends PictureCounter {
  protected readonly answer = 0;
}
