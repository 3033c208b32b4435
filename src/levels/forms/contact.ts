import { type Collider, type Meeting, overlaps } from '../../engine/colliders.ts';
import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';

class Contact extends Component implements Meeting {
  met: (other: Collider) => void = () => {};
  private unwatch = () => {};

  override onEnable(): void {
    this.unwatch = overlaps.watch(this);
  }
  override onDisable(): void {
    this.unwatch();
  }
  onMeet(other: Collider): void {
    this.met(other);
  }
}

/** Tells what begins to touch a node's collider. */
export const onContact = (node: Node, met: (other: Collider) => void): void => {
  node.addComponent(Contact, (contact) => {
    contact.met = met;
  });
};
