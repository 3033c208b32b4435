// Interface between the levels and the game around them.

import type { Clip } from '../../engine/bindings.ts';
import type { Component } from '../../engine/component.ts';
import { bus } from '../../engine/events.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { scenes } from '../../engine/scenes.ts';
import { audio } from '../../engine/sound/audio.ts';

export interface Invitation {
  /** Replaces the title that the server sends for the share message. */
  title?: string;
  /** Title if the server sends none. */
  otherwise?: string;
  /** Names for analytics: share button pressed, share completed. */
  counted?: readonly [press: string, made: string];
  /** Adds the share's id to the shared link. Default: true. */
  known?: boolean;
  /** On WeChat, a completed share doesn't call `shared`. */
  quiet?: boolean;
  failed?: () => void;
}

/** What levels request from the game. These defaults let a level run alone; the game replaces them. */
export const host = {
  sound(clip: Clip): void {
    audio.play(clip);
  },
  vibrate(): void {},
  /** Shows a short message above everything else. */
  toast(_words: string): void {},
  /** Offers a video ad. Calls `done` with true if the player watched it. */
  video(_done?: (watched: boolean) => void): void {},
  /** Offers the video ad that unlocks the answer. */
  answerVideo(): void {},
  /** Shares a request for help with friends. May call `shared` more than once. */
  invite(_shared: (made: boolean) => void, _invitation?: Invitation): void {},
  /** Copies text to the clipboard. */
  copy(_words: string): void {},
  /** Logs an analytics event. */
  count(_what: string, _event?: string): void {},
  /** Opens the other game that is recommended at this place. Returns false if the platform can't. */
  recommend(_place: string): boolean {
    return true;
  },
  /** Saves a picture from the server to the player's photo album. Returns false if the platform can't. */
  keepPicture(_file: string, _kept: () => void): boolean {
    return false;
  },
  /** Shows or hides the banner ad at the bottom of the screen. */
  banner(_shown: boolean): void {},
  /** Calls `tell` with the screen's brightness, from 0 to 1. Returns false if the platform can't read it. */
  brightness(_tell: (value: number, isIOS: boolean) => void): boolean {
    return false;
  },
  giveKey(): void {},
  /** Shows or hides the game's bottom buttons, which a level's panel would overlap. */
  bottomButtons(_shown: boolean): void {},
  /** True in a phone's browser, which may not detect shaking. */
  inMobileBrowser: (): boolean => false,
  /** Seconds after which the game may point at the hint button. */
  patience: (): number => 60,

  /** Replaces the action of the game's skip button. */
  skip: null as (() => void) | null,

  /** Called for each check mark and for the mark of each wrong answer. */
  right(): void {},
  wrong(): void {},
};

/** Calls `shared` when the native app reports a completed share. */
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

/** Returns the label at the top of the screen that shows the level's number. */
export const levelLabel = (): Label | undefined => scenes.world.findByName('levelTitle')?.getAllInTree(Label).at(-1);

/** Returns the position of the level's number in the root's coordinates. */
export function levelNumberPosition(root: Node): Point | null {
  const label = levelLabel();
  return label ? root.toLocal(label.node.getWorldPosition()) : null;
}

/** Returns the bar that shows the number of the player's keys. */
const keyBar = (root: Node): Node | null => root.parent?.parent?.child('keyBar') ?? null;

/** Places a node over the player's key bar, in the same size. */
export function coverKeyBar(thing: Node, root: Node): void {
  const bar = keyBar(root);
  if (bar) [thing.position, thing.width, thing.height] = [bar.position, bar.width, bar.height];
}

/** Returns a position on the icon in the player's key bar. */
export function keyIconPosition(root: Node): Point | null {
  const bar = keyBar(root);
  return bar ? { x: bar.x - 110 * bar.scaleX + 39, y: bar.y - 1 } : null;
}
