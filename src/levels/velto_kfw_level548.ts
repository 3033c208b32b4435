import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, overSides } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

export class velto_kfw_level548 extends AutoLevel {
  dealer = node();
  pokerSprite = nodes('card');
  pokerSpriteFrame: Look[] = [];
  isRuning = false;
  private home: Point = { x: 0, y: 0 };
  protected override readonly crossAt = { x: 0, y: -80 };

  override onLoad(): void {
    super.onLoad();
    const { dealer } = this;
    this.home = dealer.position;
    swellWith(dealer, [dealer], () => !this.isEnd);
    carry(this, dealer, {
      step: overSides,
      moved: () => {
        if (Math.abs(dealer.x) < screen.width / 2) return false;
        this.autoSolve();
        dealer.active = false;
        return true;
      },
      lifted: () => {
        if (!this.isFinsh) dealer.run(moveTo(0.2, this.home.x, this.home.y));
      },
    });
  }

  /** Whichever card is turned, the dealer's is higher. */
  clickBtn({ target }: { target: Node }): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.show(target, this.pokerSprite.indexOf(target) + 1);
    this.clickMusic();
    this.after(0.5, () => this.onBtn({}, 2));
  }

  private show(card: Node, face: number): void {
    this.relook(card, this.pokerSpriteFrame[face]);
  }

  override init(): void {
    for (const card of this.pokerSprite) this.show(card, 0);
    this.isRuning = false;
    this.dealer.position = this.home;
  }
}
