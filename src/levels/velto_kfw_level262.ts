import { node } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { TouchLevel } from './forms/touch.ts';

const BLUE_CODE = 3;

/** Six are blue: one in the question, one under a red one. */
export class velto_kfw_level262 extends TouchLevel {
  /** Named by their colours. */
  btnNode: Node[] = [];
  balloons = node();
  asked = node('asked');
  redNode = node('red');
  clickedNodeGroup: Node[] = [];
  protected override readonly crossRides = false;

  override onLoad(): void {
    this.btnNode = [...this.balloons.children, ...this.asked.children];
    for (const balloon of this.btnNode) balloon.on('touch-end', () => this.onBtn(balloon, balloon.name));
    let path = 0;
    this.redNode.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      const { x, y } = event.delta;
      this.redNode.position = { x: this.redNode.x + x, y: this.redNode.y + y };
      path += Math.abs(x) + Math.abs(y);
    });
    this.redNode.on('touch-end', () => {
      if (path < 10) this.onBtn(this.redNode, 1);
    });
  }

  override onBtn(balloon: Node, id?: string | number): void {
    if (!this.only1) return;
    if (Number(id) !== BLUE_CODE) {
      super.onBtn(balloon, id);
      this.only1 = false;
      this.after(0.5, () => bus.emit('game_initLevel'));
      return;
    }
    this.playBtnSound();
    this.clickedNodeGroup.push(balloon);
    balloon.active = false;
    if (this.clickedNodeGroup.length === 6) this.playRightAction();
  }
}
