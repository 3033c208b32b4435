import { ALL, DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level487 extends DropLevel {
  /** Tickets from the tail of the queue to its head. */
  numArr = [1, 0, 5, 3, 2];
  private readonly spots = [0, 1, 2, 3, 4];
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly grow = 0;
  protected override readonly recordFollows = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ i, hits }: Release): void {
    const [other] = hits.sort((a, b) => this.spots[a] - this.spots[b]);
    if (other !== undefined) this.swap(i, other);
    this.slideHome(i);
    this.clickMusic();
  }

  private swap(i: number, other: number): void {
    const { spots, numArr, initPos } = this;
    [initPos[i], initPos[other]] = [initPos[other], initPos[i]];
    [numArr[spots[i]], numArr[spots[other]]] = [numArr[spots[other]], numArr[spots[i]]];
    [spots[i], spots[other]] = [spots[other], spots[i]];
    this.slideHome(other);
    if (numArr[3] === 1 && numArr[4] === 0) this.after(0.2, () => super.autoSolve());
  }

  protected override autoSolve(): void {
    this.swap(0, this.spots.indexOf(3));
    this.slideHome(0);
    this.swap(1, this.spots.indexOf(4));
    this.slideHome(1);
  }
  protected override right(): void {
    this.playRightAction(this.bagArray[0], { x: 25, y: -100 });
  }
}
