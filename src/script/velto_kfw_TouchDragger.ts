import { Component } from '../engine/component.ts';
import type { TouchEvent } from '../engine/touch.ts';

/** Lets a finger carry its node, past the edges of the screen too. */
export class velto_kfw_TouchDragger extends Component {
  canMove = true;
  private finger: number | null = null;

  override onLoad(): void {
    const { node } = this;
    node.on(
      'touch-start',
      ({ id }: TouchEvent) => {
        if (this.canMove) this.finger ??= id;
      },
      this,
    );
    node.on(
      'touch-move',
      ({ id, delta }: TouchEvent) => {
        if (id === this.finger) node.position = { x: node.x + delta.x, y: node.y + delta.y };
      },
      this,
    );
    const lift = ({ id }: TouchEvent) => {
      if (id === this.finger) this.finger = null;
    };
    node.on('touch-end', lift, this);
    node.on('touch-cancel', lift, this);
  }

  /** A finger holds the node. */
  getMoveState(): boolean {
    return this.finger !== null;
  }

  /** Leaves the node where it is, also under the finger, until `canMove` is set again. */
  stopMove(): void {
    this.canMove = false;
    this.finger = null;
  }
}
