import { call, delay, fadeOut, rotateTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ClassicLevel } from './forms/classic.ts';
import { homing } from './forms/drag.ts';

/** By how many weights the left pan has more: the turn of the beam. It was painted with its left end down. */
const TURNS: Record<number, number> = { 1: 0, 0: 5, 2: -5, 3: -10, [-1]: 15, [-2]: 20 };

/** Only an empty scale is fair. */
export class velto_kfw_level229 extends ClassicLevel {
  scaleNode = node('beam');
  scaleLeft = node('left');
  scaleRight = node('right pan');
  btn = [1, 2, 3, 4, 5].map((i) => part(velto_kfw_TouchDragger, `btn${i}`));

  override onLoad(): void {
    for (const dragger of this.btn) {
      const pan = dragger.node.parent as Node;
      homing(this, dragger, 0.1, () => this.taken(dragger, pan), 0.2);
    }
  }

  /** The first thing in a pan is its tray. */
  private taken(dragger: velto_kfw_TouchDragger, pan: Node): boolean {
    const { node } = dragger;
    if (!dragger.canMove) return true;
    if (worldBox(node).touches(worldBox(pan.children[0]))) return false;
    dragger.stopMove();
    this.playBtnSound();
    node.run(
      sequence(
        fadeOut(0.3),
        delay(0.3),
        call(() => {
          node.destroy();
          this.scaleAction();
        }),
      ),
    );
    return true;
  }

  scaleAction(): void {
    const [left, right] = [this.scaleLeft, this.scaleRight].map((pan) => pan.childCount - 1);
    const empty = !left && !right;
    const turn = empty ? 11 : TURNS[left - right];
    const level = call(() => {
      if (!empty) return;
      common.addVibrate();
      this.solve();
    });
    // The later of two removals decides.
    for (const part of [this.scaleNode, this.scaleLeft, this.scaleRight]) part.stopAllActions();
    this.scaleNode.run(sequence(rotateTo(empty ? 0.7 : 0.5, turn), level));
    for (const pan of [this.scaleLeft, this.scaleRight]) pan.run(rotateTo(0.7, -turn));
  }
}
