/** x and y in px from the centre of the screen; y points up. */
export type Spot = readonly [number, number];
/** Centre of a jar or room, optionally with its width. */
export type Place = Spot | readonly [number, number, number];

export type Direction = 'left' | 'right' | 'up' | 'down';

export interface PinData {
  /** Position where the pin blocks a pipe, near the pin's tip. */
  at: Spot;
  /** Direction in which the pin is pulled or pushed. */
  direction: Direction;
  /** Length in px, including the ring at the head. */
  length?: number;
  /** How many px the pin extends past the middle of its pipe. */
  tail?: number;
  /** True for a pin that the player pushes in to block the pipe. */
  push?: boolean;
}

/** Positions of jars, rooms, pipes and pins. Several levels can use the same board with different contents. */
export interface Board<Jar extends string = string, Room extends string = string, Pin extends string = string> {
  jars: Record<Jar, Place>;
  rooms: Record<Room, Place>;
  pipes: (NoInfer<Jar | Room> | Spot)[][];
  pins: Record<Pin, PinData>;
}

/** Returns a pin that blocks the pipe at `at` until it is pulled out. */
export const pull = (direction: Direction, at: Spot, own: Pick<PinData, 'length' | 'tail'> = {}): PinData => ({
  direction,
  at,
  ...own,
});

/** Returns a pin that blocks the pipe at `at` once the player has pushed it in `direction`. */
export const push = (direction: Direction, at: Spot, own: Pick<PinData, 'length'> = {}): PinData => ({
  direction,
  at,
  push: true,
  ...own,
});

/** Lets the compiler check the names of jars, rooms and pins in levels. */
export const board = <Jar extends string, Room extends string, Pin extends string>(
  data: Board<Jar, Room, Pin>,
): Board<Jar, Room, Pin> => data;
