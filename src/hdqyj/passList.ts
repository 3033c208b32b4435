/** `ActualLevel` is the number in the level's file name, not the number that players see. */
interface PassRow {
  ActualLevel: number;
}

export const passPath = (level: number): string => `hdqyj/pass/pass_${level}`;

/** Levels in playing order. */
export const passList: readonly PassRow[] = [
  1, 22, 25, 11, 23, 2, 14, 5, 24, 8, 28, 10, 18, 26, 37, 21, 15, 4, 17, 19, 7, 3, 20, 38, 6, 13, 39, 30, 31, 40, 9, 16,
  12, 41, 42, 43, 27, 29, 32, 35, 36, 33, 34, 44, 45, 46, 47, 49, 50,
].map((ActualLevel) => ({ ActualLevel }));
