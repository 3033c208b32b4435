import { call, moveTo, rotateBy, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import { ClassicLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

/** The hoop hangs too high, until its pole is knocked over. */
export class velto_kfw_level192 extends ClassicLevel {
  img1 = node('man');
  img2 = node('man2');
  ballHoop = nodes('hoop');
  ballTree = node();
  ball = node();
  wrongNode = node('wrong');
  /** Knocks on the pole. */
  amount = 0;
  canWin = false;
  /** The ball has not been thrown. */
  only5 = true;
  protected override hints = tutorial;

  clickAreaClick(): void {
    if (!this.only5 || this.amount === 2) return;
    this.amount++;
    this.ballHoop.forEach((hoop, i) => {
      hoop.active = i === this.amount;
    });
    this.playBtnSound();
    if (this.amount < 2) return;
    this.ballTree.rotation = -90;
    this.ballTree.run(moveTo(0.3, 160, -140));
    this.canWin = true;
  }

  manClick(): void {
    if (!this.only5) return;
    this.only5 = false;
    this.img1.active = false;
    this.img2.active = true;
    this.ball.active = true;
    this.ball.run(rotateBy(1.3, 1170));
    this.ball.run(
      sequence(
        moveTo(0.1, -139, 101),
        moveTo(0.3, -30, -182),
        moveTo(0.9, 246, -182),
        call(() => this.canWin || this.playFalseAction()),
      ),
    );
  }

  protected override tick(): void {
    if (!this.canWin || !this.only1 || this.ball.x <= 170) return;
    this.solve();
  }

  playFalseAction(): void {
    this.crossOut(this.wrongNode);
    this.after(0.8, () => this.notifyGameInit());
  }
  notifyGameInit(): void {
    bus.emit('game_initLevel');
  }
}
