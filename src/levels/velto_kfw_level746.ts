import {
  call,
  fadeIn,
  fadeOut,
  jumpBy,
  moveByY,
  place,
  repeatForever,
  rotateBy,
  sequence,
  spawn,
} from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { showBy } from './forms/posture.ts';

/** The pan is in your hand. */
export class velto_kfw_level746 extends AutoLevel {
  steakSprite = part(Sprite, 'steak');
  steakSpriteFrame: Look = 'cut-of-meat';
  stack = node('steam');
  jumpAudio = clip('velto_kfw_jump');
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'THROW', 0.3, () => this.onBtn({}, 9));
  }

  override start(): void {
    const { x, y } = this.stack;
    this.stack.run(repeatForever(spawn(fadeIn(0.5), moveByY(1, 100)), fadeOut(0.3), place(x, y)));
  }

  protected override right(): void {
    const { steakSprite } = this;
    this.sound(this.jumpAudio);
    steakSprite.node.run(
      sequence(
        spawn(jumpBy(1, 0, 0, 150), rotateBy(1, 360)),
        call(() => {
          steakSprite.look = this.steakSpriteFrame;
          this.playRightAction(this.node, { x: 48, y: 7.5 });
        }),
      ),
    );
  }
}
