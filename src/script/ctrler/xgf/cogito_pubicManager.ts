import { md5 } from 'js-md5';

/** Returns the signature that the game service checks: a hash of all parameters, sorted by name. */
export function getSign(query: Record<string, string | number>): string {
  const pairs = Object.keys(query)
    .sort()
    .map((name) => `${name}=${query[name]}`);
  return md5(pairs.join('&').toLowerCase());
}
