/** A place from the middle of the screen, y up. */
export type Spot = readonly [number, number];
/** The middle of a jar or a room, and its width where that isn't the usual one. */
export type Place = Spot | readonly [number, number, number];

export type Way = 'left' | 'right' | 'up' | 'down';

export interface PinData {
  /** Where the pin closes a pipe. What other pipes it crosses on its way out it closes too. */
  at: Spot;
  /** Where the pin goes. */
  way: Way;
  /** Without a length the pin reaches out of the rock. */
  length?: number;
  /** How far its body reaches past the middle of its pipe: a long one bars the way of other pins. */
  tail?: number;
  /** The pin stands beside its pipe and closes it once it is pushed in. */
  push?: boolean;
}

/** A rock with its holes. Who and what is in them each level says. */
export interface Board<Jar extends string = string, Room extends string = string, Pin extends string = string> {
  jars: Record<Jar, Place>;
  rooms: Record<Room, Place>;
  /** Each pipe leads from a jar over corners to its end; from a corner of another pipe it branches off there. */
  pipes: (NoInfer<Jar | Room> | Spot)[][];
  pins: Record<Pin, PinData>;
}

/** A pin that closes a pipe at that place and leaves that way. */
export const pull = (way: Way, at: Spot, own: Pick<PinData, 'length' | 'tail'> = {}): PinData => ({ way, at, ...own });

/** A pin to push into an open pipe at that place; its head lies on the other side. */
export const push = (way: Way, at: Spot, own: Pick<PinData, 'length'> = {}): PinData => ({
  way,
  at,
  push: true,
  ...own,
});

/** Keeps the names of what is in it, so that levels can be checked against them. */
export const board = <Jar extends string, Room extends string, Pin extends string>(
  data: Board<Jar, Room, Pin>,
): Board<Jar, Room, Pin> => data;
