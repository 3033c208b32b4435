import { call, moveBy, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, within } from './forms/carry.ts';

export class velto_kfw_level378 extends AutoLevel {
  bagArray = nodes('item');
  answerNode = node('answer');
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    const last = this.bagArray.length - 1;
    this.bagArray.forEach((item, i) => {
      this.setUpTouch(item, i === last);
    });
  }

  setUpTouch(item: Node, loose: boolean): void {
    carry(this, item, {
      step: (_, by) => (loose ? within(-400, 400, true)(item, by) : item.position),
      lifted: (tap) => {
        if (tap || !loose) this.onBtn({ target: item }, 1);
        else this.clickMusic();
      },
    });
  }

  protected override autoSolve(): void {
    const solve = call(() => this.onBtn({}, 2));
    this.bagArray[2].run(sequence(moveBy(0.5, 200, 0), solve));
  }
  protected override right(): void {
    this.tickBy(this.answerNode, 25, -60);
  }
}
