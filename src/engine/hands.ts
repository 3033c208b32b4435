import { Component } from './component.ts';
import type { Node } from './node.ts';

/** Marks a node for which one finger isn't enough. */
export class Hands extends Component {
  static shown = 0;

  override onEnable(): void {
    Hands.shown++;
  }
  override onDisable(): void {
    Hands.shown--;
  }
}

/**
 * To be called for what takes several fingers, or a finger and a turn of the phone: a page with a mouse then says how.
 */
export const manyFingers = (node: Node): void => {
  node.addComponent(Hands);
};

export const fingersWanted = (): boolean => Hands.shown > 0;
