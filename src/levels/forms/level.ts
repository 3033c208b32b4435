// What every level does: sounds, marks, hints, and telling the host how it goes.

import { call, delay, ease, fadeIn, fadeOut, scaleTo, sequence } from '../../engine/actions.ts';
import { audio } from '../../engine/audio.ts';
import { type Clip, clip, node } from '../../engine/bindings.ts';
import { clone } from '../../engine/clone.ts';
import { Component } from '../../engine/component.ts';
import { expoOut } from '../../engine/curves.ts';
import { bus } from '../../engine/events.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { common } from '../../script/velto_kfw_Common.ts';

interface Mark {
  /** Shows a copy under this node; without it the template itself is shown where it stands. */
  under?: Node;
  at?: Point;
  after?: () => void;
  /** Tells nobody that an answer was wrong. */
  silent?: boolean;
}

interface RightMark extends Mark {
  /** Seconds between the grown tick and `game_success2`. */
  pause: number;
  /** `game_success1` has been told already. */
  quiet?: boolean;
  size?: number;
}

interface Hint {
  after: () => number;
  event: string;
}

/** The first levels point at the hint button by themselves. */
export const tutorial: Hint[] = [
  { after: () => 30, event: 'game_tip1' },
  { after: () => 60, event: 'game_tip2' },
];

export abstract class Level extends Component {
  rightNode = node('right');
  btnAudio = clip('velto_kfw_btn');
  errorAudio = clip('velto_kfw_error');
  rightAudio = clip('velto_kfw_right');
  /** Seconds since the level was loaded: the clock of its hints. */
  timer = 0;

  /** Still waiting for the right answer. */
  protected abstract get open(): boolean;

  /** When to ask the host to point at the hint button. */
  protected hints: Hint[] = [{ after: () => common.tipBtnQuackTime, event: 'game_tip3' }];

  /** The level's own work in every frame. */
  protected tick?(dt: number): void;

  private readonly polls: ((dt: number) => void)[] = [];

  /** Calls each time that more than some seconds have passed; what is left over is dropped. */
  poll(seconds: number, look: () => void): void {
    let passed = 0;
    this.polls.push((dt) => {
      passed += dt;
      if (passed <= seconds) return;
      passed = 0;
      look();
    });
  }

  override update(dt: number): void {
    for (const poll of this.polls) poll(dt);
    this.tick?.(dt);
    this.timer += dt;
    if (!this.open) return;
    const due = this.hints.filter(({ after }) => this.timer > after());
    this.hints = this.hints.filter((hint) => !due.includes(hint));
    for (const { event } of due) bus.emit(event);
  }

  sound(what: Clip): void {
    if (common.isSoundOn === 1) audio.playEffect(what);
  }
  playBtnSound(): void {
    this.sound(this.btnAudio);
  }
  clickMusic(): void {
    this.playBtnSound();
  }

  /** Shows another picture on a thing. */
  protected relook(thing: Node | null, look: Look): void {
    (thing?.get(Sprite) as Sprite).look = look;
  }

  notifyGameSuccess1(): void {
    bus.emit('game_success1');
  }
  notifyGameSuccess2(): void {
    bus.emit('game_success2');
  }
  notifyGameQuakeScreen(): void {
    bus.emit('game_quake');
  }

  /** The tick; with its end the level is won. */
  protected tickOff({ under, at, pause, quiet, size = 1, after }: RightMark): void {
    this.sound(this.rightAudio);
    const mark = placeMark(this.rightNode, under, at);
    mark.run(
      sequence(
        call(() => quiet || this.notifyGameSuccess1()),
        fadeIn(0.1),
        ease(scaleTo(0.3, size), expoOut),
        delay(pause),
        call(() => (after ? after() : this.notifyGameSuccess2())),
      ),
    );
  }

  /** A cross that pops up and shrinks away. */
  protected crossOut(template: Node, { under, at, after, silent }: Mark = {}): void {
    this.sound(this.errorAudio);
    const mark = placeMark(template, under, at);
    mark.run(
      sequence(
        fadeIn(0.1),
        ease(scaleTo(0.3, 1), expoOut),
        scaleTo(0.1, 0.3),
        fadeOut(0.1),
        call(() => {
          if (!silent) this.notifyGameQuakeScreen();
          if (under) mark.destroy();
          after?.();
        }),
      ),
    );
  }
}

/** A mark about to grow: the template itself, or a copy under a node. */
export function placeMark(template: Node, under?: Node, at?: Point): Node {
  const mark = under ? under.addChild(clone(template)) : template;
  if (at) mark.position = at;
  mark.active = true;
  mark.scale = 0.3;
  return mark;
}
