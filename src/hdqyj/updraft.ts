import { Component } from '../engine/component.ts';

const SPEED = 170;

/** Moves bubbles (the node's children) up, and from the top back to the bottom. */
export class updraft extends Component {
  override update(dt: number): void {
    const { children, height } = this.node;
    for (const bubble of children) bubble.y = (bubble.y + SPEED * dt) % height;
  }
}
