import { call, fadeOut, hide, moveByX, repeatForever, rotateBy, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { onPinch } from './forms/fingers.ts';
import { swellWith } from './forms/gestures.ts';

/** The ice melts once the sun comes out. */
export class velto_kfw_level549 extends AutoLevel {
  sun = node();
  cloud = node();
  cloud1 = node('half1');
  cloud2 = node('half2');
  iceSprite = part(Sprite, 'ice');
  iceSpriteFrame: Look[] = [];
  car = node();
  wheels = nodes('wheel');
  isRuning = false;
  carPos: Point = { x: 0, y: 0 };
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.carPos = this.car.position;
    swellWith(this.cloud, [this.cloud], () => !this.isEnd && !this.isRuning);
    onPinch(
      this.cloud,
      ({ x, y }) => {
        if (Math.abs(x) !== Math.abs(y)) this.partCloud();
      },
      () => !this.isEnd && !this.isRuning,
    );
  }

  private partCloud(): void {
    this.isRuning = true;
    this.playBtnSound();
    this.cloud.active = false;
    for (const [half, x] of [
      [this.cloud1, -150],
      [this.cloud2, 150],
    ] as const) {
      half.active = true;
      half.run(sequence(moveByX(0.3, x), fadeOut(0.2), hide()));
    }
    this.after(0.3, () => this.melt());
  }

  private melt(): void {
    this.sun.run(repeatForever(scaleTo(0.3, 1), scaleTo(0.3, 0.9)));
    const last = this.iceSpriteFrame.length - 1;
    this.iceSpriteFrame.forEach((stage, t) => {
      this.after(0.5 * t, () => {
        this.iceSprite.look = stage;
        this.playBtnSound();
        if (t < last) return;
        this.isFinsh = true;
        this.isRuning = false;
        this.iceSprite.node.run(fadeOut(0.3));
      });
    });
  }

  startBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.playBtnSound();
    for (const wheel of this.wheels) wheel.run(repeatForever(rotateBy(2, 360)));
    this.car.run(
      sequence(
        this.isFinsh ? moveByX(1, 500) : moveByX(0.5, 200),
        call(() => this.onBtn({ target: this.car }, 2)),
      ),
    );
  }

  protected override right(target: Node = this.car): void {
    this.tickBy(target);
  }

  override init(): void {
    this.car.position = this.carPos;
    for (const wheel of this.wheels) wheel.stopAllActions();
    this.isRuning = false;
  }
}
