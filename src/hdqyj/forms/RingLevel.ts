import { Rooms } from './Rooms.ts';

/** Direction around the ring: 1 clockwise, -1 counter-clockwise, 0 none. */
export type Direction = 1 | -1 | 0;

/** Levels whose rooms 1 to 4 form a ring, numbered clockwise. */
export abstract class RingLevel extends Rooms {
  /** Returns the rooms that can be reached in one direction, up to the first closed gate. */
  protected reachableRooms(from: number, turn: Direction): number[] {
    const places: number[] = [];
    for (let at = from; turn && places.length < 4; at = places[places.length - 1]) {
      const next = ((at + turn + 3) % 4) + 1;
      if (!this.isOpen(at, next)) break;
      places.push(next);
    }
    return places;
  }
}
