import { delay, fadeOut, hide, repeatForever, rotateBy, scaleTo, sequence } from '../engine/actions.ts';
import { clip, node, nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { drift } from './forms/animations.ts';
import { TrialLevel } from './forms/drop.ts';

/** Standing still is the way past a bomb. */
export class velto_kfw_level610 extends TrialLevel {
  boomAudio = clip('velto_kfw_boom');
  wheels = nodes('wheel');
  cloud = node();
  /** Pixels in a step of the game. */
  carSpeed = 2;
  timer1 = 0;
  /** A run has begun. */
  isStart = false;
  /** The car drives. */
  isRuning = false;
  /** The bomb has gone off. */
  isRuning2 = false;
  protected override readonly rightId = 2;

  protected override get blocked(): boolean {
    return super.blocked || !this.isStart;
  }
  protected override movable(i: number): boolean {
    return i === 1;
  }
  protected override step(_i: number, { x }: Point): Point {
    return { x, y: 0 };
  }
  protected override allowed(): boolean {
    return true;
  }
  protected override moved(item: Node): void {
    if (!this.atSide(item)) return;
    item.active = false;
    this.isMoving = false;
  }
  protected override released(): void {
    this.clickMusic();
  }

  startBtn(): void {
    if (super.blocked) return;
    this.clickMusic();
    if (!this.isStart) this.bagArray[2].run(repeatForever(scaleTo(0.3, 0.9), scaleTo(0.3, 1)));
    this.isStart = true;
    this.isRuning = !this.isRuning;
    for (const wheel of this.wheels) {
      if (this.isRuning) wheel.run(repeatForever(rotateBy(2, 360)));
      else wheel.stopAllActions();
    }
  }

  protected override tick(dt: number): void {
    if (this.isEnd) return;
    drift(this.cloud, dt);
    if (!this.isStart) return;
    this.timer1 += dt;
    if (this.timer1 >= 2 && !this.isRuning2) this.explode();
    const [car] = this.bagArray;
    if (this.isRuning) car.x += this.carSpeed * 60 * dt;
    const hit = this.bagArray.findIndex((item, i) => i && item.active && this.lies(car, this.mountainPos[i]));
    if (hit < 0) return;
    this.isStart = false;
    this.isFinsh = hit === this.last;
    this.onBtn({ target: car }, 2);
  }

  private explode(): void {
    const [, , bomb, blast] = this.bagArray;
    this.isRuning2 = true;
    bomb.stopAllActions();
    bomb.run(sequence(scaleTo(0.2, 0), hide()));
    this.after(0.2, () => this.sound(this.boomAudio));
    blast.scale = 0;
    blast.active = true;
    blast.run(sequence(delay(0.2), scaleTo(0.2, 1), fadeOut(0.2), hide()));
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }

  override init(): void {
    super.init();
    for (const item of [...this.bagArray, ...this.wheels]) {
      item.stopAllActions();
      item.scale = 1;
      item.opacity = 255;
    }
    this.bagArray[3].active = false;
    this.timer1 = 0;
    this.isStart = false;
    this.isRuning = false;
    this.isRuning2 = false;
  }
}
