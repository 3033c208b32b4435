import { readFileSync } from 'node:fs';

const TYPES = 'node_modules/minigame-api-typings/types/wx/lib.wx.api.d.ts';

/** Returns the members of each interface in WeChat's official types, by the interface's name. */
export function documentedMembers(): Record<string, string[]> {
  const code = readFileSync(TYPES, 'utf8').replace(/\/\*[\s\S]*?\*\//g, '');
  return Object.fromEntries(
    Array.from(code.matchAll(/^ {4}interface (\w+)[^{]*\{([\s\S]*?)^ {4}\}/gm), ([, name, body]) => [
      name,
      Array.from(body.matchAll(/^ {8}(\w+)\??[:(<]/gm), ([, member]) => member),
    ]),
  );
}
