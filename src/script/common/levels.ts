/** Number types with different names can't be assigned to each other. */
type Branded<Name> = number & { readonly sort?: Name };

/** Level number that players see, 1 to 600. Progress is saved by this number. */
export type DisplayLevel = Branded<'display level'>;

/** Id of a level, independent of the playing order. Used in file names and saved data. */
export type LevelId = Branded<'level id'>;

export const levelPath = (id: LevelId): string => `velto_kfw/prefab/level/velto_kfw_level${id}`;
