import { node, nodes } from '../engine/bindings.ts';
import { physics, RigidBody } from '../engine/bodies.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { frameWalls, onBump } from './forms/contact.ts';
import { onLift, swellWith } from './forms/gestures.ts';

/** The beam slides, the girl walks, and the cake waits behind the gap. */
export class velto_kfw_level495 extends AutoLevel {
  woman = node();
  trabecula = node('beam');
  wallArray = nodes('wall');
  moveArry = nodes('move');
  /** 1 for each button that is held: to the left, to the right. */
  holdArr = [0, 0];
  /** A contact was judged. */
  isCheck = false;
  private readonly homes = new Map<Node, Point>();
  private still = () => {};

  override onLoad(): void {
    super.onLoad();
    this.moveArry.forEach((button, i) => {
      this.setUpTouch(button, i);
    });
    carry(this, this.trabecula, {
      step: ({ x, y }, by) => ({ x: x + by.x, y }),
      lifted: () => this.playBtnSound(),
    });
    for (const one of [this.woman, this.trabecula]) this.homes.set(one, one.position);
    onBump(this.woman, (tag, at) => this.bump(tag, at));
    frameWalls(this.wallArray);
  }

  override onEnable(): void {
    this.still = physics.run(this);
  }
  override onDisable(): void {
    this.still();
  }

  setUpTouch(button: Node, i: number): void {
    swellWith(button, [button], () => !this.isEnd);
    button.on('touch-start', () => {
      if (!this.isEnd) this.holdArr[i] = 1;
    });
    onLift(button, () => {
      this.holdArr[i] = 0;
      this.playBtnSound();
    });
  }

  protected override tick(): void {
    const [left, right] = this.holdArr;
    if (!this.isEnd && left !== right) this.woman.x += 3 * (right - left);
  }

  private bump(tag: number, at: Point): void {
    if (this.isCheck || this.isEnd) return;
    this.playBtnSound();
    this.isCheck = tag === 2 || tag === 3;
    if (tag === 2) this.autoSolve();
    if (tag !== 3) return;
    const { x, y } = this.node.toLocal(at);
    this.playWrongAction(this.node, { x: x + 30, y: y - 50 });
  }

  protected override right(): void {
    this.tickBy(this.woman, 25, -250);
  }

  override init(): void {
    for (const [one, home] of this.homes) one.position = home;
    const body = this.woman.get(RigidBody);
    if (body) body.linearVelocity = { x: 0, y: 0 };
    this.isCheck = false;
  }
}
