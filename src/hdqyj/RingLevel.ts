import { Rooms, type Way } from './Rooms.ts';

/** Levels whose rooms 1 to 4 lie in a ring, clockwise. */
export abstract class RingLevel extends Rooms {
  /** Round the ring as far as it is open. */
  protected circle(from: number, clockwise: boolean): number[] {
    const places: number[] = [];
    for (let at = from; places.length < 3; at = places[places.length - 1]) {
      const next = ahead(at, clockwise);
      if (!this.isOpen(at, next)) break;
      places.push(next);
    }
    return places;
  }

  /** The same on the side that leads to this way: through it, or up to it when it is closed. */
  protected round(way: Way, from: number): number[] {
    for (const clockwise of [true, false]) {
      const places = this.circle(from, clockwise);
      const all = [from, ...places];
      if (all.some((place) => way.includes(place) && way.includes(ahead(place, clockwise)))) return places;
    }
    return [];
  }
}

const ahead = (at: number, clockwise: boolean): number => ((at + (clockwise ? 0 : 2)) % 4) + 1;
