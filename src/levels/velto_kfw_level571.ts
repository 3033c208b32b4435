import { call, delay, moveBy, moveTo, moveToX, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { ProgressBar } from '../script/ui/ProgressBar.ts';
import { DropLevel, type Release } from './forms/drop.ts';

const WALL = { x: -124, y: -88 };
const FLOOR = { x: 74, y: -203 };
const [POST, TURN, SEEN] = [-220, 168, -152];

/** He drills while the guard looks away; in the dark nobody looks at all. */
export class velto_kfw_level571 extends DropLevel {
  balckBg = node('blackBg');
  door = node();
  ProgressBar = part(ProgressBar, 'bar');
  crack = node();
  man = node();
  police = node();
  drill = node();
  /** Swipes to the left that the bulb has had. */
  leftNum = 0;
  isBlack = false;
  /** Presses since the last reset. */
  finshNum = 0;
  /** He drills at this moment. */
  isClick = false;
  isStart = false;
  timer1 = 0;
  /** The guard walks back. */
  isRuning = false;
  /** Caught. */
  isInit = false;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly raise = false;
  protected override readonly targets = 1;

  override setUpTouch(item: Node, i: number): void {
    if (i === 0) super.setUpTouch(item, i);
  }
  protected override movable(): boolean {
    return this.leftNum > 1;
  }

  protected override released({ item, hits, start, end }: Release): void {
    const loose = this.leftNum > 1;
    if (!loose && end.x < start.x - 30) this.leftNum++;
    if (loose && !hits.length) {
      item.active = false;
      this.darken();
      return;
    }
    const { x, y } = this.initPos[0].pos;
    this.mountainPos[0].pos = { x, y: y - 5 * this.leftNum };
    item.run(moveTo(0.1, x, y - 5 * this.leftNum));
  }

  private darken(): void {
    this.balckBg.opacity = 204;
    this.isBlack = true;
    this.police.run(moveToX(0.1, POST));
  }

  /** One more turn of the drill. */
  crackBtn(): void {
    if (this.isInit || this.isEnd) return;
    this.finshNum++;
    this.clickMusic();
    this.isClick = true;
    this.isStart = true;
    this.crack.scale += 0.05;
    this.drill.active = true;
    this.man.position = WALL;
    this.ProgressBar.progress = this.finshNum / 20;
    if (this.finshNum >= 16 && !this.isBlack) {
      // So much noise brings him at once.
      this.police.x = -15;
      this.timer1 = 2;
    }
    if (this.finshNum >= 20 && this.isBlack) {
      this.autoSolve();
      return;
    }
    const press = this.finshNum;
    this.after(0.1, () => {
      if (press === this.finshNum && !this.isInit && !this.isEnd) this.rest();
    });
  }
  private rest(): void {
    this.drill.active = false;
    this.isClick = false;
    this.man.position = FLOOR;
  }

  protected override tick(dt: number): void {
    if (this.isEnd || !this.isStart || this.isBlack) return;
    this.timer1 += dt;
    if (this.timer1 < 2) return;
    const { police } = this;
    police.x += this.isRuning ? -5 : 5;
    if (police.x >= TURN) this.isRuning = true;
    else if (police.x <= POST) {
      this.isRuning = false;
      this.timer1 = 0;
    }
    if (!this.isClick || police.x <= SEEN) return;
    this.isStart = false;
    this.isInit = true;
    this.onBtn({ target: this.man }, 2);
  }

  protected override right(): void {
    this.rest();
    this.door.run(moveBy(0.2, 200, 0));
    this.man.run(
      sequence(
        delay(0.2),
        moveTo(0.2, 180, 70),
        moveBy(0.2, 400, 0),
        call(() => this.playRightAction()),
      ),
    );
  }

  override init(): void {
    this.isInit = false;
    this.isStart = false;
    this.rest();
    this.police.x = POST;
    this.finshNum = 0;
    this.crack.scale = 0;
    this.ProgressBar.progress = 0;
    this.timer1 = 0;
  }
}
