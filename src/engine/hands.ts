import { Component } from './component.ts';
import type { Node } from './node.ts';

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
 * Marks a node that needs several fingers, or a finger while the phone is turned. With a mouse, the game then shows how
 * to add a second finger.
 */
export const manyFingers = (node: Node): void => {
  node.addComponent(Hands);
};

export const fingersWanted = (): boolean => Hands.shown > 0;
