import { ClassicCounter } from './forms/numbers.ts';

/** "Try it on" sounds like the price. */
export class velto_kfw_level166 extends ClassicCounter {
  answer = 42;

  override onLoad(): void {
    this.countLabel.string = '20';
  }
}
