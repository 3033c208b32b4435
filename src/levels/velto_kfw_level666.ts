import { moveTo } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Apples go one by one, but the last one takes its plate along. */
export class velto_kfw_level666 extends DropLevel {
  finshArr = [0, 0, 0];
  whoArr: number[] = [];
  protected override readonly raise = false;
  private carried = 0;
  private loose = true;
  protected override readonly targets = 3;

  checkMove(index: number): { isMove: boolean; index: number } {
    const left = this.finshArr.flatMap((done, i) => (done ? [] : [i]));
    return { isMove: left.length > 1, index: left.at(-1) ?? index };
  }

  private done(i: number): boolean {
    return i < 3 && this.finshArr[i] === 1;
  }

  override setUpTouch(item: Node, i: number): void {
    item.on('touch-start', () => {
      const { isMove, index } = this.checkMove(i);
      this.loose = isMove;
      this.carried = index;
    });
    super.setUpTouch(item, i);
  }

  protected override movable(i: number): boolean {
    return i < 3 ? this.loose && !this.done(i) : i === 3 && !this.loose;
  }

  protected override moved(plate: Node, i: number): void {
    if (i !== 3) return;
    const apple = this.bagArray[this.carried];
    const [from, home] = [this.initPos[3].pos, this.initPos[this.carried].pos];
    apple.position = { x: home.x + plate.x - from.x, y: home.y + plate.y - from.y };
    this.mountainPos[this.carried].pos = apple.position;
  }

  protected override released({ item, i, tap }: Release): void {
    if (this.done(i)) return;
    this.clickMusic();
    const apple = i === 3 ? this.carried : i;
    const who = i > 3 ? undefined : this.hits(apple)[0];
    if (tap) {
      if (i <= 3) this.onBtn({ target: item }, i);
    } else if (who !== undefined && !this.whoArr[who]) this.give(apple, who, i === 3);
    else {
      this.slideHome(i);
      if (i === 3) this.slideHome(apple);
    }
    if (this.finshArr.every((done) => done)) {
      this.isFinsh = true;
      this.onBtn({ target: item }, 0);
    }
  }

  private give(apple: number, who: number, plate: boolean): void {
    const { x, y } = this.initPos[who].pos;
    if (plate) this.bagArray[3].active = false;
    this.bagArray[apple].run(moveTo(0.2, x, y));
    this.mountainPos[apple].pos = { x, y };
    this.finshArr[apple] = 1;
    this.whoArr[who] = 1;
  }
}
