import type { pType } from './define/GameDefine.ts';
import type { Outlook } from './Outlook.ts';
import { Slot } from './Slot.ts';

/** Lies in a pipe. It is told what happens to it, and knows what comes of that. */
export class Obstacle extends Slot {
  override isOpen = true;
  /** Burns or melts now, and will let everything by in a moment. */
  goes = false;
  /** Takes the rooms beside it along. */
  explodes = false;

  /** A liquid has come to it. */
  meet(_kind: pType): void {}

  /** Something beside it has blown up. */
  blast(): void {}

  /** A fire has been lit in a room beside it. */
  warm(): void {}

  /** A stone has fallen on it. Tells whether it breaks. */
  strike(): boolean {
    return false;
  }

  /** Whether that gets no further than here. */
  stops(_kind: pType): boolean {
    return this.isOpen;
  }

  /** Whether anything could still do away with it. */
  canGo(_outlook: Outlook): boolean {
    return false;
  }
}
