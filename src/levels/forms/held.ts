import { call, fadeIn, moveBy, sequence, spawn } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Gesture } from '../../engine/motion.ts';
import { Sprite } from '../../engine/sprite.ts';
import { common } from '../../script/velto_kfw_Common.ts';
import { AutoLevel } from './auto.ts';
import { type PostureHold, watchPosture } from './posture.ts';

/** Answered by the way the phone is held; whatever can be tapped is a decoy. */
export abstract class HeldLevel extends AutoLevel {
  protected abstract readonly gesture: Gesture;
  protected readonly seconds: number = 0.3;
  protected posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, this.gesture, this.seconds, () => this.held());
  }

  protected held(): void {
    this.isFinsh = true;
    this.onBtn({}, this.rightId);
  }

  /** What the picture does before the tick. */
  protected abstract reveal(): void;

  protected override right(): void {
    common.addVibrate();
    this.posture.stop();
    this.reveal();
  }
  protected override autoSolve(): void {
    this.posture.isStart = true;
  }
}

/** Upside down, one of several boxes loses what is in it. */
export abstract class UpturnedLevel extends HeldLevel {
  diceNode = node();
  boxSprite = part(Sprite, 'box');
  /** The box once it is empty. */
  protected abstract readonly boxSpriteFrame: Look;
  protected readonly gesture = 'HANDSTAND';
  protected readonly rise: number = 100;
  /** Where the tick stands, seen from the box. */
  protected readonly beside: Point = { x: 100, y: -100 };

  protected reveal(): void {
    const { node: box } = this.boxSprite;
    const at = { x: box.x + this.beside.x, y: box.y + this.beside.y };
    this.boxSprite.look = this.boxSpriteFrame;
    this.diceNode.run(
      sequence(
        spawn(fadeIn(0.1), moveBy(0.2, 0, this.rise)),
        call(() => this.playRightAction(this.node, at)),
      ),
    );
  }
}
