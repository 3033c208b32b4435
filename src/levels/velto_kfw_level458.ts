import { call, moveByY, repeatForever, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { AutoLevel } from './forms/auto.ts';
import { touched } from './forms/gestures.ts';

/** A pit in the road bears a car as long as a finger lies on it. */
export class velto_kfw_level458 extends AutoLevel {
  touchNode = node('pit');
  car = node();
  wheels = nodes('wheel');
  guidepost = node('guidepost');
  /** In px a frame. */
  carSpeed = 2;
  isStart = false;
  /** It falls, or waits to be put back. */
  isRuning = false;
  carPos: Point = { x: 0, y: 0 };
  protected override readonly rightId = 9;
  private held = () => false;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.held = touched(this.touchNode);
    this.carPos = this.car.position;
  }

  startBtn(): void {
    if (this.isStart || this.isRuning || this.isEnd) return;
    this.isStart = true;
    this.clickMusic();
    for (const wheel of this.wheels) wheel.run(repeatForever(rotateBy(2, 360)));
  }

  protected override tick(): void {
    if (this.isEnd || !this.isStart) return;
    const { car, touchNode: pit } = this;
    car.x += this.carSpeed;
    if (Math.abs(car.x - pit.x) <= pit.width / 2 && !this.held()) this.fall();
    else if (car.x >= this.guidepost.x) {
      this.isStart = false;
      this.isFinsh = true;
      this.onBtn({ target: car }, 9);
    }
  }

  private fall(): void {
    const { car } = this;
    this.isStart = false;
    this.isRuning = true;
    car.run(
      sequence(
        spawn(moveByY(1, -250), rotateBy(1, 900)),
        call(() => this.onBtn({ target: car }, 9)),
      ),
    );
  }

  override init(): void {
    this.isRuning = false;
    for (const wheel of this.wheels) wheel.stopAllActions();
    this.car.rotation = 0;
    this.car.position = this.carPos;
  }
}
