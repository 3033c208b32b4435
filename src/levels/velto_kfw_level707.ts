import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { carry, onScreen } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

/** Pieces of cake that hide one another; they line up to be counted. */
export class velto_kfw_level707 extends CounterLevel {
  coinArray = node('coins');
  contentNode = node('content');
  protected readonly answer = 10;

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

  protected override closing(done: () => void): void {
    this.eggsAnimation(done);
  }

  eggsAnimation(done: () => void): void {
    const pieces = this.coinArray.children;
    pieces.forEach((piece, i) => {
      const { width, height } = piece;
      const [column, y] = i < 5 ? [i, height + 30] : [i - 5, 10 - height];
      const number = () => {
        const label = piece.addChild(new Node('num'));
        label.y = height;
        label.addComponent(Label, (text) => {
          text.look = { text: String(i + 1), size: 45, color: '#623b0d' };
        });
        if (i === pieces.length - 1) this.after(0.3, done);
      };
      piece.run(sequence(delay(0.15 * i), moveTo(0.1, (column - 2) * (width + 30), y), call(number)));
    });
  }

  protected override wrong(): void {
    this.playWrongAction(this.contentNode, this.box.position);
  }
}
