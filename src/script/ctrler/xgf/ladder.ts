interface Row {
  level: number;
}

/** The last row that the player has come to; the very last one only closes the table. */
export const rowAt = <R extends Row>(rows: readonly R[], level: number): R | undefined =>
  rows.slice(0, -1).findLast((row) => row.level <= level);
