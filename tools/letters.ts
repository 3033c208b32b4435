import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { type Bundle, findSights } from './bundles.ts';

const MODULE = 'virtual:letters';

export const LETTERING = '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf';
/** The lettering's own zero is a square: in a sum it reads as a box. */
export const ZERO = '@fontsource/balsamiq-sans/files/balsamiq-sans-latin-400-normal.woff2';

/** Characters in one file of letters. */
const SLICE = 330;
const PRINTED = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

/** All characters that the game writes, in the order in which a player meets them. */
function lettersIn(sights: Bundle[]): string[] {
  const letters = new Set(PRINTED);
  for (const file of sights.flatMap(({ files }) => files)) {
    if (file.endsWith('widths.ts')) continue;
    const code = readFileSync(file, 'utf8').replace(/console\.\w+\([^;]*\);/g, '');
    for (const letter of code) if (letter > '\x7f') letters.add(letter);
  }
  letters.delete('0');
  return [...letters];
}

/** The lettering: in a build only what the game writes, a few files of it. */
export function letters(): Plugin {
  let building = false;
  return {
    name: 'letters',
    configResolved({ command }) {
      building = command === 'build';
    },
    resolveId: (id) => (id === MODULE ? `\0${MODULE}` : null),
    async load(id) {
      if (id !== `\0${MODULE}`) return null;
      if (!building) {
        return `import all from '${LETTERING}?url';
          import zero from '${ZERO}?url';
          export default [['0', zero], ['', all]];`;
      }
      const { default: subset } = await import('subset-font');
      const cut = (font: string, text: string): Promise<Buffer> =>
        subset(readFileSync(`node_modules/${font}`), text, { targetFormat: 'woff2', noHinting: true });
      const zero = (await cut(ZERO, '0')).toString('base64');
      const slices = [`['0', 'data:font/woff2;base64,${zero}']`];
      const all = lettersIn(findSights());
      for (let i = 0; i < all.length; i += SLICE) {
        const text = all.slice(i, i + SLICE).join('');
        const source = await cut(LETTERING, text);
        const file = this.emitFile({ type: 'asset', name: `letters-${i / SLICE + 1}.woff2`, source });
        slices.push(`[${JSON.stringify(text)}, import.meta.ROLLUP_FILE_URL_${file}]`);
      }
      return `export default [${slices.join(',\n')}];`;
    },
  };
}
