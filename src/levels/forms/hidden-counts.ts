// What is to be counted lies hidden.

import { call, delay, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { maybe, node } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { onScreen, within } from './area.ts';
import { carry } from './carry.ts';
import { NumberLevel } from './numbers.ts';

/** Upper edge of the keys. */
const KEYS = -205;

/** Part of what is counted lies under a cover. Whoever never moved it sees it open by itself in the end. */
export abstract class CoveredCounter extends NumberLevel {
  questionNode = node();
  /** Leaves the other way. */
  handNode = maybe('hand');
  /** The cover was moved by hand, or by a tap. */
  isTouch = false;
  /** Where the cover goes by itself. */
  protected readonly aside: readonly [number, number] = [-180, 0];

  /** A card that begs for a tap. */
  protected readonly opensByTap: boolean = false;

  override onLoad(): void {
    super.onLoad();
    const cover = this.questionNode;
    const { x, y } = cover;
    carry(this, cover, {
      step: within(),
      lifted: (tap) => {
        const opens = tap && this.opensByTap;
        this.isTouch ||= opens || !tap;
        const [dx, dy] = this.aside;
        if (opens || cover.y - cover.height / 2 < KEYS) cover.run(moveTo(0.2, x + dx, y + dy));
      },
    });
  }

  protected override closing(done: () => void): void {
    if (this.isTouch) {
      done();
      return;
    }
    const [x, y] = this.aside;
    this.questionNode.run(sequence(moveBy(0.3, x, y), call(done)));
    this.handNode?.run(moveBy(0.3, -x, -y));
  }
}

/** Things that hide one another until they are dragged apart. */
export abstract class PiecesCounter extends NumberLevel {
  coinArray = node('coins');

  override onLoad(): void {
    super.onLoad();
    for (const piece of this.coinArray.children) this.setUpTouch(piece);
  }

  setUpTouch(piece: Node): void {
    const place = piece.siblingIndex;
    piece.on('touch-start', () => {
      if (!this.isEnd) piece.siblingIndex = 999;
    });
    carry(this, piece, {
      step: onScreen,
      lifted: () => {
        if (this.isEnd) return;
        this.clickMusic();
        piece.siblingIndex = place;
      },
    });
  }
}

/** Solved, they line up in two rows and are counted. */
export abstract class LineUpCounter extends PiecesCounter {
  protected abstract readonly columns: 2 | 3 | 5;
  /** Heights of the two rows, and of a number above its thing. */
  protected abstract heights(height: number): [upper: number, lower: number, number: number];

  protected override closing(done: () => void): void {
    this.eggsAnimation(done);
  }

  eggsAnimation(done: () => void): void {
    const pieces = this.coinArray.children;
    const { columns } = this;
    pieces.forEach((piece, i) => {
      const [upper, lower, above] = this.heights(piece.height);
      const x = ((i % columns) - (columns - 1) / 2) * (piece.width + 30);
      const number = () => {
        const label = piece.addChild(new Node('num'));
        label.y = above;
        label.addComponent(Label, (text) => {
          text.look = { text: String(i + 1), size: 45, color: '#623b0d' };
        });
        if (i === pieces.length - 1) this.after(0.3, done);
      };
      piece.run(sequence(delay(0.15 * i), moveTo(0.1, x, i < columns ? upper : lower), call(number)));
    });
  }
}
