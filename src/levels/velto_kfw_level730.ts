import { call, fadeTo, scaleTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Clouds that bump make rain. */
export class velto_kfw_level730 extends DropLevel {
  rain = node();
  bankerSprite = part(Sprite, 'item7');
  bankerSpriteFrame: Look = 'sheaf-of-rice';
  protected override readonly movers = 5;
  protected override readonly targets = ALL;

  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (i > 1) {
      this.onBtn({ target: item }, i);
      this.after(0.5, () => this.jumpHome(i));
    } else if (hits.includes(6) && hits.includes(1 - i)) this.autoSolve();
  }

  protected override right(): void {
    const crops = this.bankerSprite.node;
    this.rain.active = true;
    this.rain.run(sequence(...[150, 255, 150, 255, 0].map((opacity) => fadeTo(0.2, opacity))));
    this.after(1, () =>
      crops.run(
        sequence(
          scaleTo(0.1, 0),
          call(() => {
            this.bankerSprite.look = this.bankerSpriteFrame;
          }),
          scaleTo(0.1, 1),
          call(() => this.tickBy(crops, 25, -150)),
        ),
      ),
    );
  }
}
