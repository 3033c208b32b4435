import { Component } from './component.ts';
import { BACKGROUND_WIDTH, isBackground } from './seen.ts';
import { Sprite } from './sprite.ts';
import { touchGuard } from './touch-guard.ts';

/**
 * Blocks touches of everything behind its node. If it is at least `BACKGROUND_WIDTH` px wide and high and contains
 * sprites, it counts as a panel.
 */
export class BlockInput extends Component {
  private isPanel = false;

  override onEnable(): void {
    const { node } = this;
    const isHigh = node.height * Math.abs(node.scaleY) >= BACKGROUND_WIDTH;
    this.isPanel = isHigh && isBackground(node) && node.getAllInTree(Sprite).length > 0;
    if (this.isPanel) touchGuard.ignoreAll();
  }
  override onDisable(): void {
    if (this.isPanel) touchGuard.ignoreNearLastTap();
  }
}
