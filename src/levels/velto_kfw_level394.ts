import { scaleTo } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level394 extends StirredLevel {
  chicken = node();
  mouseSprite = part(Sprite, 'egg');
  mouseSpriteFrame: Look[] = ['egg', SHELL];
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly wait = 0.5;
  protected override readonly tickAt = { x: 40, y: -200 };

  override onLoad(): void {
    super.onLoad();
    this.mouseSprite.look = this.mouseSpriteFrame[0];
  }

  protected override stir(): void {
    this.mouseSprite.look = this.mouseSpriteFrame[1];
    this.chicken.scale = 0;
    this.chicken.active = true;
    this.chicken.run(scaleTo(0.2, 1));
    this.clickMusic();
  }
}

/** What is left of an egg. */
const SHELL: Look = {
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'path',
        view: [140, 110],
        fill: '#f5ae62',
        stroke: null,
        d: 'M6 34L28 12L50 36L70 12L90 36L112 12L134 34Q134 106 70 106Q6 106 6 34Z',
      },
      size: [180, 140],
      at: [0, -50],
    },
  ],
};
