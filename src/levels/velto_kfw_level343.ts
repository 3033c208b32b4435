import { call, fadeOut, moveTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { keyIcon } from './forms/host.ts';

/** The only key hangs in the bar above. */
export class velto_kfw_level343 extends AutoLevel {
  sunNode = node('key');
  mountainSprite = part(Sprite, 'door');
  mountainSpriteFrame: Look[] = ['door', 'own/door-open'];
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    this.sunNode.opacity = 0;
    this.sunNode.position = keyIcon(this.node) ?? this.sunNode.position;
    this.mountainSprite.look = this.mountainSpriteFrame[0];
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    const { node: door } = this.mountainSprite;
    const open = call(() => {
      this.mountainSprite.look = this.mountainSpriteFrame[1];
      this.playRightAction(door);
    });
    this.sunNode.opacity = 255;
    this.sunNode.run(sequence(moveTo(0.5, door.x - 100, door.y - 30), fadeOut(0.2), open));
  }
}
