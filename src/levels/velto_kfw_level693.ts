import { moveBy, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Each cup's way, in places to the right. */
const SHUFFLE = [
  [2, -1, 1, -2, 2, -2, 2],
  [1, -1, 1, -2, 1, -1, 2, -1, 1, -1],
  [-2, 2, -1, 1, -2, 2, -2],
];
const GAP = 210;

export class velto_kfw_level693 extends DropLevel {
  ball = node();
  manSprite = part(Sprite, 'clown');
  manSpriteFrame = 'own/clown-blind';
  /** The cups change places. */
  isRuning = false;
  isInit = false;
  /** The clown sees nothing. */
  isBlind = false;
  private lifted = new Set<number>();
  protected override readonly movers = 0;
  protected override readonly tickAt = { x: 25, y: -260 };

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning || this.isInit;
  }

  override start(): void {
    this.init();
  }
  override init(): void {
    this.ball.active = true;
    this.allHome();
    this.isInit = false;
    this.lifted.clear();
    this.startFn();
  }

  startFn(): void {
    this.isRuning = true;
    this.after(0.5, () => {
      this.ball.active = false;
    });
    this.bagArray.forEach((cup, i) => {
      cup.run(sequence(moveBy(0.5, 0, -60), ...SHUFFLE[i].map((by) => moveBy(Math.abs(by) * 0.2, by * GAP, 0))));
    });
    this.after(2.9, () => {
      this.isRuning = false;
    });
  }

  private lift(cup: Node): void {
    cup.run(moveBy(0.2, 0, 60));
  }
  private showBall({ x, y }: Node): void {
    this.ball.active = true;
    this.ball.position = { x, y: y - 55 };
  }

  protected override released({ item, i }: Release): void {
    this.clickMusic();
    if (!this.isBlind) {
      this.cheat(item);
      return;
    }
    if (this.lifted.has(i)) return;
    this.lifted.add(i);
    if (this.lifted.size === 3) this.showBall(item);
    this.lift(item);
    if (this.lifted.size === 3) this.autoSolve();
  }

  /** While he watches, the ball is always under another cup. */
  private cheat(tapped: Node): void {
    const others = this.bagArray.filter((cup) => cup !== tapped);
    this.isInit = true;
    this.lift(tapped);
    this.after(0.2, () => {
      this.showBall(others[random() < 0.5 ? 0 : 1]);
      for (const cup of others) this.lift(cup);
    });
    this.after(0.4, () => this.onBtn({ target: tapped }, 0));
  }

  clickBtn(): void {
    if (this.isEnd || this.isInit || this.isBlind) return;
    this.clickMusic();
    this.manSprite.look = this.manSpriteFrame;
    this.isBlind = true;
  }
}
