/** x and y in px from the centre of the screen; y points up. */
export type Spot = readonly [number, number];
/** Centre of a jar or room, optionally with its width. */
export type Place = Spot | readonly [number, number, number];

export type Direction = 'left' | 'right' | 'up' | 'down';

export interface PinData {
  /** Where the pin blocks a pipe. It also blocks the pipes that it crosses on its way out. */
  at: Spot;
  /** Direction in which the pin moves. */
  direction: Direction;
  /** Length in px. By default, a pin to pull reaches out of the rock. */
  length?: number;
  /** How many px the pin extends past the middle of its pipe. A long tail blocks other pins. */
  tail?: number;
  /** The pin starts beside its pipe and blocks it once pushed in. */
  push?: boolean;
}

/** A rock with jars, rooms, pipes and pins. Levels that use it define their contents. */
export interface Board<Jar extends string = string, Room extends string = string, Pin extends string = string> {
  jars: Record<Jar, Place>;
  rooms: Record<Room, Place>;
  /** The stops of each pipe: a jar, corners, an end. A pipe that starts on another pipe branches off there. */
  pipes: (NoInfer<Jar | Room> | Spot)[][];
  pins: Record<Pin, PinData>;
}

/** Returns a pin that blocks the pipe at `at` until it is pulled out. */
export const pull = (direction: Direction, at: Spot, own: Pick<PinData, 'length' | 'tail'> = {}): PinData => ({
  direction,
  at,
  ...own,
});

/** Returns a pin that blocks the pipe at `at` once pushed in. Its head is opposite to `direction`. */
export const push = (direction: Direction, at: Spot, own: Pick<PinData, 'length'> = {}): PinData => ({
  direction,
  at,
  push: true,
  ...own,
});

/** Returns `data`. Its type keeps the names in it, so that the compiler can check levels against them. */
export const board = <Jar extends string, Room extends string, Pin extends string>(
  data: Board<Jar, Room, Pin>,
): Board<Jar, Room, Pin> => data;
