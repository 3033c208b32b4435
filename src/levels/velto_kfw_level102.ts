import { ClassicCounter } from './forms/numbers.ts';

export class velto_kfw_level102 extends ClassicCounter {
  answer = 15;

  playFlaseaction(): void {
    this.playFalseAction();
  }
}
