import { node } from '../engine/bindings.ts';
import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level84 extends ClassicTyped {
  answers = ['两头牛', '2头牛', '二头牛', '俩头牛'];
  wrongNode2 = node('wrong2');

  playFalseAction1(): void {
    this.playFalseAction();
  }
  playFalseAction2(): void {
    if (this.free) this.miss(this.wrongNode2);
  }
}
