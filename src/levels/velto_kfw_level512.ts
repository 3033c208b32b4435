import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';

export class velto_kfw_level512 extends AutoLevel {
  girlSprite = part(Sprite, 'girl');
  girlSpriteFrame: Look = 'lying-face';

  override onLoad(): void {
    super.onLoad();
    const girl = this.girlSprite.node;
    let start = { x: 0, y: 0 };
    girl.on('touch-start', ({ location }: TouchEvent) => {
      if (this.isEnd) return;
      this.isMoving = true;
      start = location;
    });
    onLift(girl, ({ location }) => {
      if (!this.isMoving) return;
      this.isMoving = false;
      if (start.y - location.y > 10) {
        this.unmask();
        this.playBtnSound();
      } else this.onBtn({ target: girl.parent as Node }, 2);
    });
  }

  /** Pulled down, the truth comes out. */
  private unmask(): void {
    this.girlSprite.look = this.girlSpriteFrame;
    this.girlSprite.node.x = 5;
    this.isFinsh = true;
  }

  override onBtn(event: Answer, id: string | number): void {
    if (!this.isMoving) super.onBtn(event, id);
  }

  protected override autoSolve(): void {
    this.unmask();
    this.onBtn({ target: this.girlSprite.node }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
