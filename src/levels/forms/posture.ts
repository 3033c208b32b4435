// The phone is turned or shaken.

import { call, fadeIn, moveBy, sequence, spawn } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import type { Look } from '../../engine/look/textures.ts';
import { type Gesture, motion } from '../../engine/motion.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { AutoLevel } from './auto.ts';
import { VainLevel } from './drop.ts';
import { onTug, onWag } from './gestures.ts';
import { host } from './host.ts';
import { ConfirmLevel, OptionLevel } from './options.ts';
import { createResult } from './solver.ts';
import { PointLevel } from './touch.ts';

/** Tells when the phone was held in a posture, or shaken, without a break for longer than some seconds. */
export class PostureHold extends Component {
  gesture: Gesture = 'SHAKE';
  seconds = Number.POSITIVE_INFINITY;
  held: () => void = () => {};
  /** As last reported; a hold that was judged needs a new report. */
  isStart = false;
  private time = 0;
  private unwatch: () => void = () => {};

  override onEnable(): void {
    this.unwatch = motion.watch(this.gesture, (on) => {
      this.isStart = on;
    });
  }

  override onDisable(): void {
    this.unwatch();
  }

  override update(dt: number): void {
    this.time = this.isStart ? this.time + dt : 0;
    if (this.time <= this.seconds) return;
    this.time = 0;
    this.isStart = false;
    this.held();
  }

  stop(): void {
    this.enabled = false;
  }
}

/** Without `seconds` nothing is judged: the level reads `isStart` itself. */
export const watchPosture = (level: Component, gesture: Gesture, seconds?: number, held?: () => void): PostureHold =>
  level.node.addComponent(PostureHold, (hold) => {
    hold.gesture = gesture;
    if (seconds !== undefined) hold.seconds = seconds;
    if (held) hold.held = held;
  });

/** Shows something once when the phone is held or shaken so; the answer is still to be given. */
export function showBy(level: Component, gesture: Gesture, seconds: number, show: () => void): void {
  const hold = watchPosture(level, gesture, seconds, () => {
    hold.stop();
    host.vibrate();
    show();
  });
}

/** Shows something once when the phone is shaken, or one of these things is shaken or pulled at. */
export function showByShaking(level: Component, things: Node[], show: () => void): void {
  let shown = false;
  const once = () => {
    if (!shown) show();
    shown = true;
  };
  showBy(level, 'SHAKE', 0.2, once);
  for (const thing of things) {
    onWag(thing, once);
    onTug(thing, once);
  }
}

/** Solved by holding the phone in a posture. All that can be tapped is a decoy, unless an option is right. */
export abstract class PostureLevel extends OptionLevel {
  rightId = 0;
  protected abstract readonly gesture: Gesture;
  protected readonly seconds: number = 0.3;
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, this.gesture, this.seconds, () => this.solve());
  }

  override playRightAction(): void {
    this.posture.stop();
    host.vibrate();
    super.playRightAction();
  }
}

/**
 * Solved by holding the phone in a posture, with one cross at a time. Without `seconds` an answer is right while it is
 * held.
 */
export abstract class PostureConfirm extends ConfirmLevel {
  protected abstract readonly gesture: Gesture;
  protected readonly seconds?: number;
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, this.gesture, this.seconds, () => this.solve());
  }

  protected override answered(): boolean {
    return this.posture.isStart;
  }

  override playRightAction(): void {
    this.posture.stop();
    host.vibrate();
    super.playRightAction();
  }
}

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
    host.vibrate();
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

  protected reveal(): void {
    this.boxSprite.look = this.boxSpriteFrame;
    this.diceNode.run(
      sequence(
        spawn(fadeIn(0.1), moveBy(0.2, 0, this.rise)),
        call(() => this.playRightAction()),
      ),
    );
  }
}

/** Turned or shaken, the picture changes; the tick comes a little later. */
export abstract class StirredLevel extends HeldLevel {
  protected override readonly rightId = 9;
  protected readonly wait: number = 1;

  protected stir(): void {}

  protected reveal(): void {
    this.stir();
    this.after(this.wait, () => this.playRightAction());
  }
}

/** A shake shows the answer, whatever was touched before. */
export abstract class ShakenLevel extends PointLevel {
  protected posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, 'SHAKE', 0.2, () => this.shaken());
    createResult({ parentNode: this.node, fn: () => this.autoSolve() });
  }

  protected autoSolve(): void {
    this.posture.isStart = true;
  }

  protected shaken(): void {
    if (!this.only1) return;
    host.vibrate();
    this.only1 = false;
    this.show();
    this.after(1, () => this.playRightAction());
  }
  protected abstract show(): void;

  override playRightAction(): void {
    this.posture.stop();
    super.playRightAction();
  }
}

/** Answered by the way the phone is held, among things to tap and to drag in vain. */
export abstract class VainHeldLevel extends VainLevel {
  protected abstract readonly gesture: 'SHAKE' | 'HANDSTAND';
  private posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, this.gesture, 0.3, () => this.onBtn({}, 9));
  }

  protected override autoSolve(): void {
    this.posture.isStart = true;
  }
  protected override right(): void {
    host.vibrate();
    this.posture.stop();
    this.eggOpenAniamtion();
  }
  protected abstract eggOpenAniamtion(): void;
}
