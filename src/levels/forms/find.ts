// Something is found in a picture.

import { call, fadeIn, scaleTo, sequence } from '../../engine/actions.ts';
import { maybe, node } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';
import { onLift } from './gestures.ts';
import { makeRoom } from './question.ts';

/** One spot of the scene is the answer: a ring lies over it, unseen until it is tapped. */
export abstract class FindLevel extends AutoLevel {
  redCircle = node();
  /** The picture; touched beside the spot it gets a cross where the finger was. */
  pic = maybe('pic');
  protected override readonly needsFlag = false;
  protected readonly ringFade: number = 0.3;
  /** The picture swells under the finger. */
  protected readonly swells: boolean = false;
  /** The picture gets its crosses even when the answer is found. */
  protected readonly neverDone: boolean = false;

  override onLoad(): void {
    if (this.pic) this.setUpTouch(this.pic);
  }

  setUpTouch(picture: Node): void {
    picture.on('touch-start', () => {
      if (this.swells && !this.isEnd) picture.run(scaleTo(0.1, 1.1));
    });
    onLift(picture, ({ location }) => {
      if (this.swells) picture.run(scaleTo(0.1, 1));
      if (!this.isEnd || this.neverDone) this.playWrongAction(this.node, this.node.toLocal(location));
    });
  }

  override solve(): void {
    this.accept(this.redCircle);
  }

  protected override right(): void {
    this.clickMusic();
    makeRoom(this.redCircle);
    this.redCircle.run(
      sequence(
        fadeIn(this.ringFade),
        call(() => this.playRightAction()),
      ),
    );
  }
}
