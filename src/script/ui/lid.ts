import { BlockInput } from '../../engine/block-input.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';

/** Seconds in which nobody can have meant what has just come. */
const DEAF = 0.4;

class Lid extends Component {
  override onEnable(): void {
    this.after(DEAF, () => this.node.destroy());
  }
  override onDisable(): void {
    this.node.destroy();
  }
}

/** Takes the taps that were meant for what was there before. */
export function deafen(over: Node): void {
  const lid = new Node('lid');
  Object.assign(lid, { width: 5000, height: 5000 });
  lid.addComponent(BlockInput);
  lid.addComponent(Lid);
  over.addChild(lid);
}
