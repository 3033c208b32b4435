import { call, fadeOut, moveBy, repeatForever, rotateTo, scaleTo, spawn } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { onStroke, swellWith } from './forms/gestures.ts';

/** The clock is turned back. */
export class velto_kfw_level647 extends AutoLevel {
  hand = node();
  fireArray = nodes('fire');
  fume = node();
  eggSprite = part(Sprite, 'egg');
  womanSprite = part(Sprite, 'woman');
  eggSpriteFrame!: Look;
  womanSpriteFrame = 'woman-cook';
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    swellWith(this.hand, [this.hand], () => !this.isEnd);
    onStroke(this.hand, ({ x, y }) => this.turn(x, y));
    this.fireArray.forEach((flame, k) => {
      this.after(0.1 * k, () => flame.run(repeatForever(scaleTo(0.2, 0.9), scaleTo(0.2, 1))));
    });
    const { y } = this.fume;
    const again = call(() => {
      this.fume.y = y;
      this.fume.opacity = 250;
    });
    this.fume.run(repeatForever(spawn(moveBy(2, 0, 100), fadeOut(2)), again));
  }

  private turn(x: number, y: number): void {
    if (this.isEnd) return;
    this.clickMusic();
    if (y >= 20 || x <= -20) this.autoSolve();
    else if (Math.hypot(x, y) < 1) this.onBtn({ target: this.hand.parent as Node }, 2);
  }

  protected override autoSolve(): void {
    this.hand.run(rotateTo(0.2, 0));
    super.autoSolve();
  }

  protected override right(): void {
    this.womanSprite.look = this.womanSpriteFrame;
    this.fume.stopAllActions();
    this.fume.active = false;
    this.eggSprite.look = this.eggSpriteFrame;
    this.tickBy(this.eggSprite.node, 25, -170);
  }
}
