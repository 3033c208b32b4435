import { delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PiecesCounter } from './forms/hidden-counts.ts';

/** Seven boards and a ball; taken apart, they are easily counted. */
export class velto_kfw_level658 extends PiecesCounter {
  contentNode = node('content');
  protected readonly answer = 5;

  protected override closing(done: () => void): void {
    this.eggsAnimation(done);
  }

  eggsAnimation(done: () => void): void {
    this.coinArray.children.forEach((piece, i) => {
      const [x, y] = PLACES[i];
      piece.run(sequence(delay(0.15 * i), moveTo(0.1, x, y)));
    });
    this.after(0.15 * 7 + 0.4, done);
  }

  protected override wrong(): void {
    this.playWrongAction(this.contentNode, this.box.position);
  }
}

const PLACES = [
  [-281, 156],
  [-103, 156],
  [76, 159],
  [260, 152],
  [-282, -69],
  [-100, -58],
  [84, -69],
  [258, -3],
] as const;
