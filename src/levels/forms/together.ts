// Of several things one is asked for; a finger on each at the same time is the answer.

import type { Node } from '../../engine/node.ts';
import { common } from '../../script/velto_kfw_Common.ts';
import { OptionLevel } from './classic.ts';
import { touched } from './gestures.ts';
import { onShared } from './share.ts';

export abstract class TogetherLevel extends OptionLevel {
  rightId = 0;
  protected override readonly quiet = true;
  protected abstract readonly btnNode: Node[];
  protected readonly period: number = 0.05;

  override onLoad(): void {
    const held = this.btnNode.map(touched);
    this.poll(this.period, () => {
      if (this.only1 && held.every((one) => one())) this.solve();
    });
    onShared(this, () => this.shared());
  }

  protected shared(): void {
    common.gameScene?.showTipsUI('分享成功');
  }
}
