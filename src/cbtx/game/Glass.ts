import { Sprite } from '../../engine/sprite.ts';
import { Obstacle } from './Obstacle.ts';
import type { Outlook } from './Outlook.ts';

/** A pane across a pipe: a falling stone or an explosion breaks it. */
export class Glass extends Obstacle {
  override blast(): void {
    this.isOpen = false;
    const sprite = this.node.get(Sprite);
    if (sprite) sprite.look = 'own/cave-glass-broken';
  }

  override strike(): boolean {
    this.blast();
    return true;
  }

  override canGo(outlook: Outlook): boolean {
    return outlook.blasts(this.node) || outlook.strikes(this.node);
  }
}
