import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { SlotLevel, type Verdict } from './sets/figures.ts';

/** A chair on its head; a match takes the direction of its place. */
export class velto_kfw_level275 extends SlotLevel {
  protected root = node('matchRoot');
  targets = nodes('target');
  protected readonly moves = 2;
  protected readonly reach = 70;
  /** How a match lies in each place. */
  private readonly turns = new Map<Node, number>();
  private readonly homeTurns = new Map<Node, number>();

  protected get places(): Node[] {
    return [...this.targets, ...this.root.children];
  }

  override onLoad(): void {
    super.onLoad();
    for (const piece of this.pieces) this.homeTurns.set(piece, piece.rotation);
    for (const place of this.places) this.turns.set(place, place.children[0].rotation);
    for (const place of this.targets) place.destroyAllChildren();
  }

  protected override settle(piece: Node, place: Node): void {
    const turn = this.turns.get(place) ?? 0;
    const turned = turn >= 0 ? turn - 180 : turn + 180;
    const off = (to: number) => Math.abs(piece.rotation - to);
    piece.rotation = off(turned) < off(turn) ? turned : turn;
  }

  protected override sendHome(piece: Node): void {
    super.sendHome(piece);
    piece.rotation = this.homeTurns.get(piece) ?? 0;
  }

  /** The back may stand on either of two edges. */
  checkResult(): Verdict {
    const [one, two, leg] = this.targets.map((place) => place.childCount > 0);
    if (one && leg) return this.moved('1', '9') ? 'won' : 'lost';
    if (two && leg) return this.moved('2', '9') ? 'won' : 'lost';
    return this.remainTims ? 'play on' : 'lost';
  }
}
