// What stands around a level: what it may ask for, what it tells, and where things of the host lie in it.

import type { Clip } from '../../engine/bindings.ts';
import type { Component } from '../../engine/component.ts';
import { bus } from '../../engine/events.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { scenes } from '../../engine/scenes.ts';
import { audio } from '../../engine/sound/audio.ts';

export interface Invitation {
  /** Replaces the title that the share brings. */
  title?: string;
  /** Stands in for a title that the share doesn't bring. */
  otherwise?: string;
  /** Names under which the channel's analytics count the press and a share that was made. */
  counted?: readonly [press: string, made: string];
  /** Whoever follows the share is known by it. */
  known?: boolean;
  /** Where WeChat asks, it alone tells of a share. */
  quiet?: boolean;
  failed?: () => void;
}

/** Plays a level alone, until the game around it brings its own ways. */
export const host = {
  sound(clip: Clip): void {
    audio.play(clip);
  },
  vibrate(): void {},
  /** A few words over everything, for a moment. */
  toast(_words: string): void {},
  /** Offers a video, and tells whether it was watched. */
  video(_done?: (watched: boolean) => void): void {},
  /** Offers the video that opens the answer. */
  answerVideo(): void {},
  /** Asks friends for help, and tells whether a share was made, sometimes more than once. */
  invite(_shared: (made: boolean) => void, _invitation?: Invitation): void {},
  /** Puts words where the player can paste them from. */
  copy(_words: string): void {},
  /** Counts a visit to a level that asks for something, or a press on its buttons. */
  count(_what: string, _event?: string): void {},
  /** Opens the game that is recommended at a place; false where no way leads to other games. */
  recommend(_place: string): boolean {
    return true;
  },
  /** Keeps a picture of the game service among the player's own; false where that can't be done. */
  keepPicture(_file: string, _kept: () => void): boolean {
    return false;
  },
  /** The strip of ads below the page. */
  banner(_shown: boolean): void {},
  /** Tells how bright the screen is, up to 1; false where nobody knows. */
  brightness(_tell: (value: number, isIOS: boolean) => void): boolean {
    return false;
  },
  giveKey(): void {},
  /** Puts the host's buttons away while a panel of the level covers the page, and back. */
  bottomButtons(_shown: boolean): void {},
  /** A phone's browser, where shaking may not be felt. */
  inMobileBrowser: (): boolean => false,
  /** After so many seconds without a solution it may point at the hint button. */
  patience: (): number => 60,

  /** A level that sets this has the game's own skip key to itself. */
  skip: null as (() => void) | null,

  /** Told of every tick and every cross. */
  right(): void {},
  wrong(): void {},
};

/** Hears of shares that were made outside the game. */
export function onShared(level: Component, shared: () => void): void {
  bus.on(
    'share1',
    () => {
      console.log('收到share1');
      shared();
    },
    level,
  );
  bus.on('share0', () => console.log('share0'), level);
}

/** The number of the level, above the scene. */
export const levelLabel = (): Label | undefined => scenes.world.seek('levelTitle')?.gather(Label).at(-1);

/** Where the level's number stands, as seen from a level's root. */
export function levelNumber(root: Node): Point | null {
  const label = levelLabel();
  return label ? root.toLocal(label.node.getWorldPosition()) : null;
}

/** What the player's keys lie in; it hangs where a level's root does. */
const keyBar = (root: Node): Node | null => root.parent?.parent?.child('keyBar') ?? null;

/** Lays a thing of the level over the player's keys, as large as what they lie in. */
export function layOnKeys(thing: Node, root: Node): void {
  const bar = keyBar(root);
  if (bar) [thing.position, thing.width, thing.height] = [bar.position, bar.width, bar.height];
}

/** Where the icon of the player's keys is, as seen from a level's root. */
export function keyIcon(root: Node): Point | null {
  const bar = keyBar(root);
  return bar ? { x: bar.x - 110 * bar.scaleX + 39, y: bar.y - 1 } : null;
}
