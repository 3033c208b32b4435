type Way = readonly [a: number, b: number, ...unknown[]];

/** Returns the numbers of the places on the shortest path, without `from`. */
export function route(from: number, to: number, ways: readonly Way[]): number[] | null {
  const known = new Map<number, number[]>([[from, []]]);
  for (const [at, places] of known) {
    if (at === to) return places;
    for (const [a, b] of ways) {
      const next = at === a ? b : at === b ? a : at;
      if (!known.has(next)) known.set(next, [...places, next]);
    }
  }
  return null;
}
