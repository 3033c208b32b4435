import { moveTo, rotateTo, spawn } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { DropLevel, type Release } from './drop.ts';

/** A figure to change in so many moves: then it is judged, and laid anew if it is wrong. */
export abstract class MovesLevel extends DropLevel {
  /** How many of the items move; the others are the places. */
  protected abstract readonly pieces: number;
  protected abstract readonly moves: number;
  /** Which piece lies on which place. */
  protected readonly laid = new Map<number, number>();
  private finshNum = 0;
  private isInit = false;
  private turns: number[] = [];
  protected override readonly grow = 0;
  protected override readonly reach = [1 / 2, 1 / 2] as const;

  protected abstract complete(): boolean;

  override onLoad(): void {
    super.onLoad();
    this.turns = this.bagArray.map(({ rotation }) => rotation);
  }

  protected override get blocked(): boolean {
    return this.isEnd || this.isInit;
  }
  protected override movable(i: number): boolean {
    return i < this.pieces;
  }
  protected override isTarget(i: number): boolean {
    return i >= this.pieces;
  }

  protected override released({ item, i, tap, hits }: Release): void {
    this.clickMusic();
    if (tap || !this.movable(i)) return;
    this.laid.delete(i);
    const free = hits.filter((place) => ![...this.laid.values()].includes(place));
    const far = (place: number) => distance(item, this.initPos[place].pos);
    const place = free.sort((a, b) => far(a) - far(b))[0];
    if (place !== undefined) this.lay(i, place);
    if (++this.finshNum < this.moves) return;
    this.isFinsh = this.complete();
    this.onBtn({ target: item }, 0);
  }

  private lay(i: number, place: number): void {
    const { x, y } = this.initPos[place].pos;
    this.laid.set(i, place);
    this.mountainPos[i].pos = { x, y };
    this.bagArray[i].run(spawn(moveTo(0.1, x, y), rotateTo(0.1, this.turns[place])));
  }

  protected override wrong(target?: Node): void {
    this.isInit = true;
    super.wrong(target);
  }
  override init(): void {
    this.isInit = false;
    this.finshNum = 0;
    this.laid.clear();
    for (let i = 0; i < this.pieces; i++) {
      this.jumpHome(i);
      this.bagArray[i].rotation = this.turns[i];
    }
  }
}
