import { call, jumpBy, repeat, scaleTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

export class velto_kfw_level404 extends AutoLevel {
  squirrelSprite = part(Sprite, 'squirrel');
  squirrelSpriteFrame: [Look, Look] = ['own/chipmunk-asleep', 'chipmunk'];
  sleep = node();
  /** Shakes so far. */
  rockNum = 0;
  isRuning = false;
  protected override readonly tickAt = { x: 65, y: -210 };

  override onLoad(): void {
    super.onLoad();
    const { node: squirrel } = this.squirrelSprite;
    this.squirrelSprite.look = this.squirrelSpriteFrame[0];
    carry(this, squirrel, {
      step: ({ position }) => position,
      slack: 5,
      moved: () => {
        this.eggAnimation();
        return false;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: squirrel }, 2);
      },
    });
  }

  eggAnimation(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.clickMusic();
    this.squirrelSprite.node.run(
      sequence(
        repeat(3, scaleTo(0.05, 0.95), scaleTo(0.05, 1)),
        call(() => {
          this.isRuning = false;
          if (++this.rockNum >= 3) this.autoSolve();
        }),
      ),
    );
  }

  protected override right(): void {
    const { node: squirrel } = this.squirrelSprite;
    this.sleep.active = false;
    this.squirrelSprite.look = this.squirrelSpriteFrame[1];
    const jump = () => [call(() => this.clickMusic()), jumpBy(0.25, 0, 0, 50)];
    squirrel.run(sequence(...jump(), ...jump()));
    this.after(1, () => this.playRightAction());
  }
}
