import { Component } from '../engine/component.ts';

const SPEED = 170;

/** Bubbles that rise from the foot of its node to its top, again and again: its children. */
export class updraft extends Component {
  override update(dt: number): void {
    const { children, height } = this.node;
    for (const bubble of children) bubble.y = (bubble.y + SPEED * dt) % height;
  }
}
