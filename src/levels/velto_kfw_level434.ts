import { LineUpCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level434 extends LineUpCounter {
  protected readonly answer = 10;
  protected readonly columns = 5;

  protected heights(height: number): [number, number, number] {
    return [height + 30, 10 - height, height];
  }
}
