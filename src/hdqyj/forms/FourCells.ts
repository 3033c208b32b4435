import { sequence } from '../../engine/actions.ts';
import { part } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import { app } from '../app.ts';
import { to } from '../moves.ts';
import { shark } from '../shark.ts';
import { BasePass } from './BasePass.ts';
import type { Report } from './SeaLevel.ts';

/** The cells; the shark's den lies under hers. */
export const [HERS, DEN, STOPOVER, GOAL] = [0, 1, 2, 3];

/**
 * Levels of four cells with pins between them: she waits in one corner, stops over beside it and wins below that
 * with the food eaten. The first switch of pin 2 opens her way down, the second one the shark's way to her.
 */
export abstract class FourCells extends BasePass {
  shark = part(shark);
  protected _curPosState = HERS;
  /** Pin 1 lets the shark out. */
  protected sharkIsFree = false;
  protected wayDown = false;
  protected abstract _curSharkState: number;
  protected abstract override _area: Point[];

  protected checkWin(): boolean {
    return this._curPosState === GOAL && this.is_full;
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.fed();
    else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'knife') this.loseOnce('die', 1.3);
    else if (type === 'foodDie') {
      if (!this.isOver) this.player.node.stopAllActions();
      this.loseOnce('ku', 1.3);
    } else if (type === 'shark') this.loseFight(this.shark);
  }

  protected fed(): void {
    const { js } = this.player;
    this.is_full = true;
    js.eat();
    this.after(0.7, () => this.checkWin() || js.idle());
  }

  /** She swims from her corner to the stopover, and on when the way down is open. */
  protected cross(): void {
    const { node, js } = this.player;
    js.run();
    this.moveTo(STOPOVER, node, 1, () => {
      this._curPosState = STOPOVER;
      if (this.wayDown) {
        this._curPosState = GOAL;
        this.moveTo(GOAL, node, 1, () => this.arrive(1.5));
      } else {
        this.rest();
      }
    });
  }

  /** She swims down to the goal; a shark that is free meets her in the cell told. */
  protected dive(ambush: number): void {
    const { node, js } = this.player;
    const near = this._curSharkState === GOAL;
    if (near) js.shock(-1);
    else js.run();
    if (near || this.sharkIsFree) {
      if (!near) this.wait(0.6, () => js.shock(-1));
      this.isOver = true;
      const [meet, goal] = [this._area[ambush], this._area[GOAL]];
      // A shark that comes too late for the ambush follows her down.
      app.scene(sequence(to(goal, near ? 0 : 0.4), to(meet, 0.6), to(goal, 0.6)), false, this.shark.node);
    }
    this.moveTo(GOAL, node, 1.1, () => this.arrive(1.3));
  }

  private arrive(seconds: number): void {
    this._curPosState = GOAL;
    if (this.checkWin()) this.win(seconds);
  }

  /** The shark comes up to her in her corner. */
  protected attack(): void {
    this.player.js.shock(-1);
    this.moveTo(HERS, this.shark.node, 1.2, () => {
      this.isOver = true;
    });
  }
}
