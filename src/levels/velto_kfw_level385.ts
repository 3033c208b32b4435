import { fadeOut, scaleTo } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { Sprite } from '../engine/sprite.ts';
import { velto_kfw_level386 } from './velto_kfw_level386.ts';

export class velto_kfw_level385 extends velto_kfw_level386 {
  coin = node();
  pigSprite = part(Sprite, 'fish');
  clickNum = 3;
  protected override readonly answer = 7;
  protected override readonly pause = 0.8;

  clickBtn(): void {
    this.clickMusic();
    if (this.isFinsh) return;
    this.clickNum--;
    if (this.clickNum > 0) return;
    this.sound(clip('velto_kfw_smash'));
    this.isFinsh = true;
    this.pigSprite.look = 'pig-nose';
    this.coin.scale = 0;
    this.coin.active = true;
    this.pigSprite.node.run(fadeOut(0.3));
    this.coin.run(scaleTo(0.3, 1));
  }
}
