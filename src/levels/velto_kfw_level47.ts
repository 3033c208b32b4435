import { call, fadeIn, fadeOut, moveTo, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { onSwipe } from './forms/gestures.ts';
import { PostureConfirm } from './forms/posture.ts';

/** The dart only flies to the right: with the phone upside down that is the other way round. */
export class velto_kfw_level47 extends PostureConfirm {
  dartNode = node();
  balloonNode = node();
  startPosNode = node();
  middlePosNode = node();
  endPosNode = node();
  gesture = 'HANDSTAND' as const;

  override onLoad(): void {
    super.onLoad();
    onSwipe(
      this.dartNode,
      (way) => way === 'right' && this.dartAction(),
      () => this.free,
    );
  }

  dartAction(): void {
    const right = this.right();
    if (right) this.only1 = false;
    else this.only2 = false;
    const [middle, end] = [this.middlePosNode, this.endPosNode];
    this.dartNode.run(
      sequence(
        moveTo(0.3, middle.x, middle.y),
        call(() => this.balloonNode.run(fadeOut(0.1))),
        spawn(
          moveTo(0.5, end.x, end.y),
          rotateBy(0.5, -270),
          call(() => (right ? this.solve() : this.miss())),
        ),
      ),
    );
  }

  /** A tap on the balloon. */
  onBtn(): void {
    if (this.free) this.miss();
  }

  override init(): void {
    super.init();
    this.dartNode.position = this.startPosNode.position;
    this.dartNode.rotation = 0;
    this.balloonNode.run(fadeIn(0.1));
  }
}
