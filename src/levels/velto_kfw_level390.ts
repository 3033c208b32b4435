import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, freely, meets, within } from './forms/carry.ts';

/** The show begins after sunset, so the sun has to set. */
export class velto_kfw_level390 extends AutoLevel {
  screen = node();
  sunNode = node('sun');
  mountainNode = nodes('mountain');
  leftHand = node();
  rightHand = node();
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.sunNode, 2);
    this.setUpTouch(this.leftHand, 1);
    this.setUpTouch(this.rightHand, 3);
  }

  setUpTouch(item: Node, id: number): void {
    const sun = item === this.sunNode;
    carry(this, item, {
      step: (_, by) => (sun ? this.inScreen(by) : within(-400, 350, true)(item, by)),
      moved: () => {
        const mountain = sun && this.mountainNode.find((one) => meets(item, one));
        if (!mountain) return false;
        this.isFinsh = true;
        this.onBtn({ target: mountain }, 2);
        return true;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: item }, id);
        else this.clickMusic();
      },
    });
  }

  private inScreen(by: Point): Point {
    const to = freely(this.sunNode, by);
    const { width, height } = this.sunNode;
    return itemBox(this.screen).holds(itemBox({ ...to, width, height } as Node)) ? to : this.sunNode.position;
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.mountainNode[0] }, 2);
  }
  protected override right(target: Node): void {
    this.eggOpenAniamtion(target);
  }
  eggOpenAniamtion({ x, y }: Node): void {
    const dark = call(() => {
      const all = [this.screen, this.leftHand, this.rightHand, ...this.mountainNode, this.sunNode];
      for (const one of all) one.active = false;
      this.playRightAction();
    });
    this.sunNode.run(sequence(moveTo(0.3, x, y), delay(0.2), dark));
  }
}
