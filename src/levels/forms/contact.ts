import { type Collider, type Meeting, overlaps } from '../../engine/colliders.ts';
import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';

type Met = (other: Collider) => void;

class Contact extends Component implements Meeting {
  met: Met = () => {};
  stayed: Met = () => {};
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
  onStay(other: Collider): void {
    this.stayed(other);
  }
}

/** Tells what begins to touch a node's collider, and in each later step what still does. */
export const onContact = (node: Node, met: Met, stayed: Met = () => {}): void => {
  node.addComponent(Contact, (contact) => {
    contact.met = met;
    contact.stayed = stayed;
  });
};
