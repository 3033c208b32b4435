import { call, moveBy, repeat, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { WearLevel } from './forms/rub.ts';

/** The sign says that there is no danger ahead; a word of it has to go. */
export class velto_kfw_level380 extends WearLevel {
  guideboard = node();
  car = node();
  carInitPos: Point = { x: 0, y: 0 };
  /** The car falls, or lies below. */
  isRuning = false;
  protected readonly wear = 3;
  protected override readonly crossRides = false;

  override start(): void {
    this.carInitPos = this.car.position;
    this.carAnimation();
  }

  carAnimation(): void {
    const { car } = this;
    const edge = call(() => {
      this.isRuning = true;
    });
    const crash = call(() => {
      this.onBtn({ target: car }, 1);
      this.after(0.5, () => this.restart());
    });
    car.run(sequence(moveBy(5, 450, 0), edge, spawn(moveBy(1, 0, -550), rotateBy(1, 900)), crash));
  }

  private restart(): void {
    if (this.isEnd) return;
    this.isRuning = false;
    this.pointNode.opacity = 255;
    this.car.stopAllActions();
    this.car.rotation = 0;
    this.car.position = this.carInitPos;
    this.carAnimation();
  }

  protected override get subject(): Node {
    return this.car;
  }
  protected override get wearable(): boolean {
    return !this.isEnd && !this.isRuning;
  }
  protected override tapped(): void {
    this.onBtn({ target: this.guideboard }, 2);
  }

  protected override right(): void {
    const { car } = this;
    this.clickMusic();
    this.guideboard.run(repeat(3, scaleTo(0.1, 1), scaleTo(0.1, 1.1)));
    car.stopAllActions();
    car.scaleX = -1;
    const turned = call(() => {
      // It may have left the screen by then.
      this.tickBy({ x: Math.max(car.x, -380), y: car.y }, 140, -110);
    });
    car.run(sequence(moveBy(0.8, -280, 0), turned));
  }
}
