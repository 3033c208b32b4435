// One judge for buttons, drops and counters alike.

import { sameData } from '../../engine/button.ts';
import { EditBox } from '../../engine/edit-box.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Level } from './level.ts';

/** An answer: the node that gave it, if one did. */
export interface Answer {
  target?: Node;
}

/** Whatever answers, a drop, a count or a gesture, is accepted or refused; buttons of the scene go to `onBtn`. */
export abstract class AutoLevel extends Level {
  /** Solved and accepted: nothing is heard any more. */
  isEnd = false;
  /** What the puzzle asks for is there. */
  isFinsh = false;
  /** Something follows a finger; switched off, all that is held stays where it is. */
  isMoving = false;
  /** Things held now. */
  hands = 0;

  protected readonly rightId: number = 2;
  /** The id alone doesn't answer: `isFinsh` must hold. */
  protected readonly needsFlag: boolean = true;
  /** Where every cross stands, if it is always the same place. */
  protected readonly crossAt?: Point;

  override get open(): boolean {
    return !this.isEnd;
  }

  override solve(): void {
    this.entry?.fill();
    this.accept();
  }

  /** That is the answer, by the thing that gave it, if one did. */
  accept(by?: Node): void {
    if (this.isEnd) return;
    this.isFinsh = true;
    this.isEnd = true;
    this.right(by);
  }

  /** That is no answer. */
  refuse(by?: Node): void {
    if (!this.isEnd) this.wrong(by);
  }

  /** A button of the scene: its click data tell whether it is the right one. */
  onBtn({ target }: Answer, id: string | number): void {
    if (sameData(id, this.rightId) && (this.isFinsh || !this.needsFlag)) this.accept(target);
    else this.refuse(target);
  }

  onOkBtn(event: Answer = {}): void {
    this.clickMusic();
    const by = this.entry?.node ?? event.target;
    this.isFinsh = this.answered();
    if (this.isFinsh) this.accept(by);
    else this.refuse(by);
  }

  protected right(_target?: Node): void {
    this.playRightAction();
  }

  protected wrong(target?: Node): void {
    if (this.crossAt) this.playWrongAction(this.node, this.crossAt);
    else this.playWrongAction(target);
  }

  playWrongAction(on: Node = this.node, at: Point = { x: 0, y: 0 }, lost = false): void {
    const after = () => {
      if (!this.isEnd) this.init();
    };
    this.crossOut({ on, at, after, lost });
  }

  /** What ran by itself has come to a bad end: a cross, and no wrong answer. */
  protected lose(on: Node): void {
    if (!this.isEnd) this.playWrongAction(on, undefined, true);
  }

  /** Puts the puzzle back after a cross, unless it is solved by then. */
  init(): void {
    // A number is changed further, words are written anew.
    if (this.entry?.node.get(EditBox)) this.entry.clear();
  }
}
