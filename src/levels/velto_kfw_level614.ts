import { moveTo } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Which piece belongs in which place. */
const ROW = new Map([
  [5, 2],
  [6, 0],
  [7, 3],
  [9, 4],
]);
const DIGIT_PLACES = [5, 7, 9];

/** One point is enough: the other one leaves the screen. */
export class velto_kfw_level614 extends DropLevel {
  /** The pieces in their places, by numbers. */
  finshArr = new Map<number, number>();
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 5;
  protected override readonly targets = 5;
  protected override readonly tickAt = { x: 200, y: -200 };

  protected override allowed(i: number, to: Point): boolean {
    return super.allowed(i, i === 1 ? { x: 0, y: to.y } : to);
  }
  private fits(i: number, place: number): boolean {
    return (i === 0) === !DIGIT_PLACES.includes(place);
  }

  protected override moved(item: Node, i: number): void {
    if (i !== 1 || !this.atSide(item)) return;
    item.active = false;
    this.isMoving = false;
    this.checkFinsh();
  }

  protected override released({ i, tap, hits }: Release): void {
    this.clickMusic();
    if (i === 1) this.slideHome(1);
    if (i === 1 || !this.movable(i) || (tap && i === 0)) return;
    const free = DIGIT_PLACES.find((place) => !this.finshArr.has(place));
    const place = tap ? free : hits.find((hit) => this.fits(i, hit));
    if (tap && !free) return;
    for (const [from, piece] of this.finshArr) if (piece === i) this.finshArr.delete(from);
    if (place) this.put(i, place);
    else this.slideHome(i);
  }

  private put(i: number, place: number): void {
    const before = this.finshArr.get(place);
    if (before !== undefined) this.slideHome(before);
    this.finshArr.set(place, i);
    const { pos } = this.initPos[place];
    this.mountainPos[i].pos = pos;
    this.bagArray[i].run(moveTo(0.1, pos.x, pos.y));
    this.checkFinsh();
  }

  checkFinsh(): void {
    if (this.bagArray[1].active) return;
    if ([...ROW].every(([place, piece]) => this.finshArr.get(place) === piece)) this.autoSolve();
  }
}
