import { Component } from '../engine/component.ts';
import type { Point } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { app } from './app.ts';

const degrees = ({ x, y }: Point): number => (Math.atan2(y, x) * 180) / Math.PI;

/** A wheel that a finger turns: its first child. */
export class fan extends Component {
  /** Told with the wheel's angle from 0 to 360, counter-clockwise. */
  onTurn: (angle: number) => void = () => {};
  private finger = 0;

  override onLoad(): void {
    this.node.on('touch-start', ({ location }: TouchEvent) => this.follow(location));
    this.node.on('touch-move', this.turn, this);
  }

  /** How far the finger has gone round since the last time. */
  private follow(location: Point): number {
    const finger = degrees(this.node.toLocal(location));
    const way = ((finger - this.finger + 540) % 360) - 180;
    this.finger = finger;
    return way;
  }

  private turn({ location }: TouchEvent): void {
    const way = this.follow(location);
    const wheel = this.node.child(0);
    if (app.data.BannedClick || !wheel) return;
    wheel.angle = (wheel.angle + way) % 360;
    this.onTurn((wheel.angle + 360) % 360);
  }
}
