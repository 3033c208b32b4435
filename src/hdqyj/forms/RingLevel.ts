import { Rooms } from './Rooms.ts';

/** Clockwise, the other way, or nowhere. */
export type Turn = 1 | -1 | 0;

/** Levels whose rooms 1 to 4 lie in a ring, clockwise. */
export abstract class RingLevel extends Rooms {
  /** Round the ring as far as it is open. */
  protected circle(from: number, turn: Turn): number[] {
    const places: number[] = [];
    for (let at = from; turn && places.length < 4; at = places[places.length - 1]) {
      const next = ((at + turn + 3) % 4) + 1;
      if (!this.isOpen(at, next)) break;
      places.push(next);
    }
    return places;
  }
}
