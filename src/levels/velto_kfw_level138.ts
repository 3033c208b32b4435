import { node } from '../engine/bindings.ts';
import { OptionLevel } from './forms/classic.ts';

/** The picture has a cross that may pop up again while it is shown. */
export class velto_kfw_level138 extends OptionLevel {
  wrong1Node = node('wrong0');
  rightId = 9;

  playFalseAction(): void {
    if (this.only1) this.crossOut(this.wrong1Node);
  }
}
