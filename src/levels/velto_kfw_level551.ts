import { call, fadeOut, jumpBy, repeatForever, rotateBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { onStretch } from './forms/fingers.ts';
import { onLift } from './forms/gestures.ts';

const SMALL = 0.7;

export class velto_kfw_level551 extends AutoLevel {
  basketball = node();
  hoop = node();
  basketballPos: Point = { x: 0, y: 0 };
  /** A ball that missed is in the air. */
  isRuning = false;
  protected override readonly pause = 1.2;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.basketballPos = this.basketball.position;
    const hold = () => {
      if (!this.isEnd && !this.isRuning) this.isMoving = true;
    };
    const lift = (thrown: boolean) => () => {
      if (this.isRuning) return;
      this.isMoving = false;
      if (!thrown) return;
      if (this.isFinsh) this.onBtn({}, 2);
      else this.clickBtn();
    };
    for (const thing of [this.hoop, this.basketball]) {
      thing.on('touch-start', hold);
      onLift(thing, lift(thing === this.basketball));
    }
    onStretch(
      this.hoop,
      this.hoop,
      [SMALL, 1.2],
      () => this.isMoving && !this.isRuning && !this.isEnd,
      (scale) => {
        this.isFinsh = scale >= 1;
      },
    );
  }

  override onBtn(event: Answer, id: string | number): void {
    if (!this.isMoving) super.onBtn(event, id);
  }

  /** Off the rim and away. */
  clickBtn(): void {
    if (this.isRuning) return;
    const { basketball: ball } = this;
    this.clickMusic();
    this.isRuning = true;
    ball.run(repeatForever(rotateBy(0.5, 360)));
    ball.run(
      sequence(
        jumpBy(0.5, 300, 200, 300),
        jumpBy(0.3, -400, 900, 500),
        fadeOut(0.1),
        call(() => this.onBtn({ target: this.hoop }, 2)),
      ),
    );
  }

  protected override right(): void {
    this.clickMusic();
    this.basketball.run(
      sequence(
        jumpBy(0.5, 450, -300, 500),
        call(() => this.playRightAction(this.node, { x: 25, y: -30 })),
      ),
    );
  }

  override init(): void {
    const { basketball: ball } = this;
    ball.stopAllActions();
    ball.position = this.basketballPos;
    ball.opacity = 255;
    ball.rotation = 0;
    this.hoop.scale = SMALL;
    this.isRuning = false;
  }
}
