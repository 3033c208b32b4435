import { call, moveByY, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';

/** The balloon leaks: it keeps the air only while a finger is on the hole. */
export class velto_kfw_level432 extends AutoLevel {
  /** The pump and the balloon. */
  bookNode = [node('pump'), node('balloon')];
  isHold = false;
  /** Strokes in this hold. */
  clickNum = 0;
  isRuning = false;
  protected override readonly pause = 1.5;

  private get flat(): Node {
    return this.bookNode[1].child(0) as Node;
  }
  private get blown(): Node {
    return this.bookNode[1].child(1) as Node;
  }

  override onLoad(): void {
    super.onLoad();
    const [pump, balloon] = this.bookNode;
    balloon.on('touch-start', () => {
      if (!this.isEnd) this.isHold = true;
    });
    onLift(balloon, () => {
      if (this.isEnd) return;
      this.playBtnSound();
      if (this.isHold) this.deflate();
    });

    const live = () => !this.isEnd && !this.isRuning;
    pump.on('touch-start', () => {
      if (live() && this.isHold && ++this.clickNum >= 4) this.isFinsh = true;
    });
    onLift(pump, () => {
      if (live()) this.stroke();
    });
  }

  private deflate(): void {
    const { flat, blown } = this;
    this.isHold = false;
    this.clickNum = 0;
    blown.run(
      sequence(
        scaleTo(0.3, 0.5, 1),
        call(() => {
          flat.active = true;
          blown.active = false;
        }),
      ),
    );
  }

  private blow(): void {
    const { flat, blown } = this;
    if (this.isHold) {
      flat.active = false;
      blown.active = true;
      blown.run(scaleTo(0.3, blown.scaleX + 0.15, 1));
    } else flat.run(sequence(scaleTo(0.15, 1.1), scaleTo(0.1, 1)));
  }

  private stroke(): void {
    const [pump] = this.bookNode;
    this.playBtnSound();
    this.isRuning = true;
    pump.child(0)?.run(
      sequence(
        moveByY(0.3, -50),
        call(() => this.blow()),
        moveByY(0.3, 50),
        call(() => {
          this.isRuning = false;
          if (this.isFinsh) this.onBtn({ target: pump }, 2);
        }),
      ),
    );
  }

  protected override autoSolve(): void {
    this.flat.active = false;
    this.blown.active = true;
    this.blown.scaleX = 1.1;
    super.autoSolve();
  }
}
