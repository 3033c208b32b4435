import type { Collider, Meeting } from '../engine/colliders.ts';
import { Component } from '../engine/component.ts';
import { app } from './app.ts';
import { player } from './player.ts';

/** A door that a mermaid swims into. */
export class PortalCollider extends Component implements Meeting {
  onEnter: () => void = () => {};

  onMeet({ node }: Collider): void {
    if (node.get(player) && !app.data.isJumpPass) this.onEnter();
  }
}
