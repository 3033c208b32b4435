import { call, moveTo, sequence } from '../../engine/actions.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { handOver } from './hand-over.ts';
import { TouchLevel } from './touch.ts';

export type Verdict = 'play on' | 'won' | 'lost';

/** A figure of pieces, each in a slot of its own; some must go to empty places within a number of moves. */
export abstract class SlotLevel extends TouchLevel {
  /** Holds the slots. */
  protected abstract readonly root: Node;
  /** Where a piece may go, the first one in reach. */
  protected abstract get places(): Node[];
  protected abstract readonly moves: number;
  /** How near to a place a piece must be dropped. */
  protected abstract readonly reach: number;
  protected override readonly guarded = false;
  protected pieces: Node[] = [];
  protected readonly homes = new Map<Node, Node>();
  remainTims = 0;

  /** Judges the figure once a place has taken a piece. */
  protected abstract checkResult(): Verdict;

  override onLoad(): void {
    this.pieces = this.root.children.flatMap((slot) => slot.children);
    this.remainTims = this.moves;
    for (const piece of this.pieces) {
      this.homes.set(piece, piece.parent as Node);
      this.follow(piece, { dropped: (path) => this.drop(piece, path) });
    }
  }

  private drop(piece: Node, path: number): void {
    if (path < 5) return;
    const at = piece.getWorldPosition();
    const place = this.places.find(
      (one) => distance(one.getWorldPosition(), at) < this.reach && one.children.every((child) => child === piece),
    );
    if (!place) {
      this.sendHome(piece);
      return;
    }
    handOver(piece, place);
    this.remainTims--;
    const verdict = this.checkResult();
    if (verdict !== 'play on') this.only1 = false;
    this.settle(piece, place);
    piece.run(
      sequence(
        moveTo(0.3, 0, 0),
        call(() => {
          if (verdict === 'won') this.playRightAction();
          if (verdict === 'lost') this.lose();
        }),
      ),
    );
  }

  /** How a piece lies in a place. */
  protected settle(_piece: Node, _place: Node): void {}

  private lose(): void {
    this.onBtn(this.root);
    this.after(0.7, () => this.reset());
  }

  protected sendHome(piece: Node): void {
    this.homes.get(piece)?.addChild(piece);
    piece.position = { x: 0, y: 0 };
  }

  reset(): void {
    for (const piece of this.pieces) this.sendHome(piece);
    this.remainTims = this.moves;
    this.only1 = true;
  }

  protected override crossAt(at: Node): { under: Node; at: Point } {
    return { under: this.node, at: this.node.toLocal(at.getWorldPosition()) };
  }

  /** The pieces of these names have left their slots. */
  protected moved(...names: string[]): boolean {
    return names.every((name) => [...this.homes].some(([piece, home]) => piece.name === name && !home.childCount));
  }
}
