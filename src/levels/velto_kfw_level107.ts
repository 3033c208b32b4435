import { node } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { DragLevel } from './forms/drag.ts';

/** Whoever has money before the eyes sees nothing else. */
export class velto_kfw_level107 extends DragLevel {
  moneyNode = node();
  eyeNode = node();

  protected right(): boolean {
    return parentBox(this.moneyNode).holds(parentBox(this.eyeNode));
  }

  playFlaseaction(): void {
    this.playFalseAction();
  }
}
