// What is to be counted lies hidden.

import { call, delay, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { maybe, node } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { onScreen, within } from './area.ts';
import { AutoLevel } from './auto.ts';
import { carry } from './carry.ts';

/** Upper edge of the keys. */
const KEYS = -205;

/** Part of what is counted lies under a cover. Whoever never moved it sees it open by itself in the end. */
export abstract class CoveredCounter extends AutoLevel {
  questionNode = node();
  /** A hand that leaves the other way than the cover. */
  handNode = maybe('hand');
  /** The cover was moved by hand. */
  isTouch = false;
  /** Where the cover goes by itself. */
  protected readonly aside: readonly [number, number] = [-180, 0];

  override onLoad(): void {
    const cover = this.questionNode;
    const { x, y } = cover;
    carry(this, cover, {
      step: within(),
      lifted: (tap) => {
        this.isTouch ||= !tap;
        const [dx, dy] = this.aside;
        if (cover.y - cover.height / 2 < KEYS) cover.run(moveTo(0.2, x + dx, y + dy));
      },
    });
  }

  protected override right(): void {
    if (this.isTouch) {
      this.playRightAction();
      return;
    }
    const [x, y] = this.aside;
    this.questionNode.run(
      sequence(
        moveBy(0.3, x, y),
        call(() => this.playRightAction()),
      ),
    );
    this.handNode?.run(moveBy(0.3, -x, -y));
  }
}

/** Things that hide one another until they are dragged apart. */
export abstract class PiecesCounter extends AutoLevel {
  coinArray = node('coins');

  override onLoad(): void {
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

/** Solved, they go to their places one after the other and are counted. */
export abstract class NumberedCounter extends PiecesCounter {
  protected abstract placeOf(piece: Node, i: number): readonly [x: number, y: number];
  /** Height of a piece's number above its middle. */
  protected abstract above(piece: Node): number;

  protected override right(): void {
    const pieces = this.coinArray.children;
    pieces.forEach((piece, i) => {
      const number = () => {
        const label = piece.addChild(new Node('num'));
        label.y = this.above(piece);
        label.addComponent(Label, (text) => {
          text.look = { text: String(i + 1), size: 45, color: '#623b0d' };
        });
        if (i === pieces.length - 1) this.after(0.3, () => this.playRightAction());
      };
      piece.run(sequence(delay(0.15 * i), moveTo(0.1, ...this.placeOf(piece, i)), call(number)));
    });
  }
}

/** Things that hide one another; solved, they line up in two rows and are counted. */
export abstract class LineUpCounter extends NumberedCounter {
  protected abstract readonly columns: 3 | 5;
  /** Heights of the two rows, and of a number above its thing. */
  protected abstract heights(height: number): [upper: number, lower: number, number: number];

  protected placeOf({ width, height }: Node, i: number): [number, number] {
    const { columns } = this;
    const [upper, lower] = this.heights(height);
    return [((i % columns) - (columns - 1) / 2) * (width + 30), i < columns ? upper : lower];
  }
  protected above({ height }: Node): number {
    return this.heights(height)[2];
  }
}
