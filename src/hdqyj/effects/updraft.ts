import { Component } from '../../engine/component.ts';

const SPEED = 170;

/** Makes the child nodes (bubbles) rise. At the top, they start again from the bottom. */
export class updraft extends Component {
  override update(dt: number): void {
    const { children, height } = this.node;
    for (const bubble of children) bubble.y = (bubble.y + SPEED * dt) % height;
  }
}
