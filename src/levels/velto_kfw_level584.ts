import { call, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { lure, within } from './forms/carry.ts';

/** It obeys whoever says its word three times. */
export class velto_kfw_level584 extends AutoLevel {
  curtain = node();
  countNum = 3;
  /** It is shrinking. */
  isRuning = false;
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  private get staff(): Node {
    return this.curtain.child(0) as Node;
  }

  override onLoad(): void {
    super.onLoad();
    lure(this, this.curtain, within());
  }

  clickBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.countNum--;
    this.clickMusic();
    this.staff.run(
      sequence(
        scaleTo(0.2, this.staff.scale / 2),
        call(() => {
          this.isRuning = false;
          if (this.countNum <= 0) this.onBtn({}, 2);
        }),
      ),
    );
  }

  protected override right(): void {
    this.tickBy(this.staff);
  }
  protected override wrong(target: Node = this.curtain): void {
    this.playWrongAction(this.node, { x: target.x, y: target.y * this.staff.scale });
  }
  override init(): void {
    this.staff.stopAllActions();
    this.isRuning = false;
    this.staff.scale = 1;
    this.countNum = 3;
  }
}
