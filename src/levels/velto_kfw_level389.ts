import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { carry, within } from './forms/carry.ts';
import { comeApart } from './forms/fingers.ts';
import { onLift } from './forms/gestures.ts';
import { velto_kfw_level329 } from './velto_kfw_level329.ts';

/** Torn with two fingers, the ticket counts as checked; with one it only goes for a walk. */
export class velto_kfw_level389 extends velto_kfw_level329 {
  override bookSItem1 = node('ticket');
  man = node();
  pliceman = node('police');
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.bookSItem1);
    this.setUpTouch(this.man, 1);
    this.setUpTouch(this.pliceman, 3);
  }

  setUpTouch(item: Node, id?: number): void {
    let fingers = 0;
    item.on('touch-start', () => fingers++);
    onLift(item, () => fingers--);
    carry(this, item, {
      step: (_, by) => (fingers > 1 ? item.position : within()(item, by)),
      lifted: () => {
        if (id) this.onBtn({ target: item }, id);
      },
    });
  }

  override openAnim(): void {
    const { x, y } = this.bookSItem1;
    this.bookSItem2.position = { x, y };
    comeApart(this.bookSItem1, this.bookSItem2, 100, () => this.playRightAction(this.node, { x, y: y - 30 }));
  }
}
