import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level239 extends ClassicCounter {
  answer = 4;
  protected override readonly max: number = 99;

  playFlaseaction(): void {
    this.playFalseAction();
  }
}
