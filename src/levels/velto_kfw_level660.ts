import { KeypadLevel } from './forms/numbers.ts';

/** Half of the two digits. */
export class velto_kfw_level660 extends KeypadLevel {
  protected readonly answer = 5;
  protected override readonly empty = '';
  protected override readonly rightAt = { x: 25, y: -100 };
}
