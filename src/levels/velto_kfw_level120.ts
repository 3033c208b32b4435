import { node, nodes } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Point } from '../engine/geometry.ts';
import { ClassicLevel } from './forms/classic.ts';
import { lies } from './forms/drag.ts';
import { touched } from './forms/gestures.ts';

/** Moves in px for the four buttons. */
const WAYS = [
  [-5, 0],
  [5, 0],
  [0, 5],
  [0, -5],
] as const;
/** The last walls only stop the ball; the others send it back. */
const DEADLY = 32;

export class velto_kfw_level120 extends ClassicLevel {
  ballNode = node();
  startPos = node();
  endPos = node();
  btnNode = nodes('btn');
  boxNode = nodes('box');
  wrongNode = node('wrong');

  override onLoad(): void {
    const held = this.btnNode.map((button) => touched(button));
    this.poll(1, () => {
      if (this.only1 && lies(this.ballNode, this.endPos, [-50, 50], [-50, 50])) this.solve();
    });
    this.poll(0.05, () => {
      if (!this.only1 || !this.only2) return;
      const old = this.ballNode.position;
      held.forEach((finger, way) => {
        if (finger()) this.roll(way, old);
      });
    });
  }

  private roll(way: number, old: Point): void {
    const { ballNode } = this;
    const [x, y] = WAYS[way];
    ballNode.position = { x: ballNode.x + x, y: ballNode.y + y };
    const ball = itemBox(ballNode);
    const hit = this.boxNode.findIndex((wall) => itemBox(wall).touches(ball));
    if (hit < 0) return;
    this.only2 = false;
    if (hit < DEADLY) {
      this.playWrongAction();
      return;
    }
    if (x) ballNode.x = old.x;
    else ballNode.y = old.y;
    this.after(0.2, () => this.init());
  }

  playWrongAction(): void {
    this.ballNode.position = this.startPos.position;
    this.crossOut(this.wrongNode, { after: () => this.init() });
  }

  init(): void {
    this.only2 = true;
  }
}
