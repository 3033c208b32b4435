// The pencil that the finger draws with, and what it must meet.

import type { Graphics } from 'pixi.js';
import { call, fadeOut, moveTo, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import { drawing } from '../../engine/drawing.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { onLift } from '../forms/gestures.ts';

/** What a stroke has to do with a point. */
export enum ponitType {
  /** Keep off. */
  错误 = 0,
  /** The line may pass here. */
  正确 = 1,
  /** The line must pass here. */
  必要 = 2,
}

export class MyPoint extends Component {
  pointTag = ponitType.必要;
}

/** How far from a point a line still meets it, and how far from all points it has lost its way. */
const MEETS = 46;
const LOST = 95;
const SHARP = 24;
/** Anything shorter is a tap. */
const SHORT = 30;

/** A pencil for the finger. Strokes add up until all points are met, or one goes astray and all are rubbed out. */
export class MyPen extends Component {
  judged: (verdict: number) => void = () => {};
  private strokes: Point[][] = [];
  private finger: number | null = null;
  private done = false;
  private pencil: Graphics | null = null;

  override onLoad(): void {
    const { node } = this;
    node.on('touch-start', ({ id, location }: TouchEvent) => {
      if (this.done || this.finger !== null) return;
      this.finger = id;
      this.strokes.push([node.toLocal(location)]);
    });
    node.on('touch-move', ({ id, location }: TouchEvent) => {
      if (id === this.finger) this.drawTo(node.toLocal(location));
    });
    onLift(node, ({ id }) => {
      if (id !== this.finger) return;
      this.finger = null;
      this.judge();
    });
  }

  /** In short steps, so that a quick finger misses no point. */
  private drawTo(to: Point): void {
    const stroke = this.strokes[this.strokes.length - 1];
    const from = stroke[stroke.length - 1];
    const steps = Math.ceil(distance(from, to) / 12);
    for (let i = 1; i <= steps; i++)
      stroke.push({ x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps });
    this.paint();
  }

  private judge(): void {
    const stroke = this.strokes[this.strokes.length - 1];
    if (stroke.length * 12 < SHORT) {
      this.strokes.pop();
      this.paint();
      return;
    }
    const points = (this.node.parent?.gather(MyPoint) ?? []).map(({ node, pointTag }) => ({
      at: this.node.toLocal(node.getWorldPosition()),
      pointTag,
    }));
    const meets = (line: Point[], at: Point, reach: number) => line.some((spot) => distance(spot, at) < reach);
    const must = points.filter(({ pointTag }) => pointTag === ponitType.必要);
    const ways = points.filter(({ pointTag }) => pointTag !== ponitType.错误);
    const lost = stroke.filter((spot) => ways.every(({ at }) => distance(spot, at) > LOST));
    const bad = points.some(({ at, pointTag }) => pointTag === ponitType.错误 && meets(stroke, at, SHARP));
    const all = this.strokes.flat();
    if (bad || lost.length > stroke.length / 5 || !must.some(({ at }) => meets(stroke, at, MEETS))) this.end(0);
    else if (must.every(({ at }) => meets(all, at, MEETS))) this.end(9);
  }

  private end(verdict: number): void {
    this.done = true;
    this.node.run(
      sequence(
        fadeOut(0.5),
        call(() => {
          this.strokes = [];
          this.paint();
          this.node.opacity = 255;
          this.done = verdict === 9;
        }),
      ),
    );
    this.judged(verdict);
  }

  private paint(): void {
    if (!drawing.on) return;
    if (!this.pencil) {
      this.pencil = drawing.stencil();
      this.node.skin.addChild(this.pencil);
    }
    const pencil = this.pencil.clear();
    for (const [first, ...rest] of this.strokes) {
      pencil.moveTo(first.x, -first.y);
      for (const { x, y } of rest) pencil.lineTo(x, -y);
      pencil.stroke({ width: 13, color: 0x3b2f2f, cap: 'round', join: 'round' });
    }
  }
}

/** A hand that shows the stroke, again and again. */
export class MyTip extends Component {
  hand = node();
  /** In px a second. */
  dropSpeed = 260;
  points: Point[] = [];

  override start(): void {
    this.lead();
  }

  private lead(): void {
    const [first, ...rest] = this.points;
    const offset = { x: 40, y: -45 };
    const at = ({ x, y }: Point) => [x + offset.x, y + offset.y] as const;
    this.hand.position = { x: at(first)[0], y: at(first)[1] };
    const steps = rest.map((to, i) => moveTo(distance(this.points[i], to) / this.dropSpeed, ...at(to)));
    this.hand.run(
      sequence(
        ...steps,
        call(() => this.after(0.8, () => this.lead())),
      ),
    );
  }
}
