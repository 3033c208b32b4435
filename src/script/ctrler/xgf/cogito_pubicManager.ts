import { md5 } from 'js-md5';

/** The signature that the game service checks: a digest of all pairs in the order of their names. */
export function getSign(query: Record<string, string | number>): string {
  const pairs = Object.keys(query)
    .sort()
    .map((name) => `${name}=${query[name]}`);
  return md5(pairs.join('&').toLowerCase());
}
