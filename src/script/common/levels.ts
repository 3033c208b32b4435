/** A number of one sort: plain numbers fit, numbers of another sort don't. */
type Sort<Name> = number & { readonly sort?: Name };

/** What the player sees: 1 to 600. Progress goes by it. */
export type DisplayLevel = Sort<'display level'>;

/** Which riddle it is: it names the level's files and texts. */
export type LevelId = Sort<'level id'>;

export const levelPath = (id: LevelId): string => `velto_kfw/prefab/level/velto_kfw_level${id}`;
