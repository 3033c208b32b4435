import { moveTo, place, repeatForever, scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, onScreen } from './forms/carry.ts';

/** It flies round and round; the flower only looks like the way to catch it. */
export class velto_kfw_level322 extends AutoLevel {
  circleNode = node('item1');
  rectangleNode = node('item2');
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode);
    const { width } = this.rectangleNode;
    const half = screen.width / 2;
    this.rectangleNode.run(
      repeatForever(moveTo(2, -half - width, 500), place(half + width, -100), moveTo(1, 121, 118)),
    );
    this.rectangleNode.run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }

  setUpTouch(net: Node): void {
    carry(this, net, {
      step: onScreen,
      lifted: (tap) => {
        if (!tap) this.onBtn({ target: net }, 1);
      },
    });
  }

  protected override right(target: Node = this.rectangleNode): void {
    this.rectangleNode.stopAllActions();
    this.playRightAction(target);
  }
}
