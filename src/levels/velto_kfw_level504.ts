import { LineUpCounter } from './forms/hidden-counts.ts';

export class velto_kfw_level504 extends LineUpCounter {
  protected readonly answer = 6;
  protected readonly columns = 3;

  protected heights(height: number): [number, number, number] {
    return [height / 2 + 30, -height / 2 - 30, height / 2 + 20];
  }
}
