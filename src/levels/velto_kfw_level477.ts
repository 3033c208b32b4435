import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { VainLevel } from './forms/drop.ts';

/** She won't date a dog. Three taps, and the mask comes off. */
export class velto_kfw_level477 extends VainLevel {
  dogSprite = part(Sprite, 'dog');
  dogSpriteFrame: Look = 'man-red-hair';
  clickNum = 0;
  protected override readonly rightId = 2;
  protected override readonly needsFlag = true;

  clickBtn(): void {
    this.clickMusic();
    if (!this.isEnd && ++this.clickNum === 3) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.dogSprite.look = this.dogSpriteFrame;
    this.isFinsh = true;
    this.onBtn({ target: this.dogSprite.node }, 2);
  }
  protected override right(target: Node = this.node): void {
    this.tickBy(target, 25, -150);
  }
}
