import { PictureCounter } from './forms/numbers.ts';

export class velto_kfw_level503 extends PictureCounter {
  protected readonly answer = 5;
}
