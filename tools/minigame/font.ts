import { createFont } from 'fonteditor-core';
import type { Plugin } from 'vite';
import { bundlesInViewOrder } from '../bundles.ts';
import { charactersIn, cutFont, MAIN_FONT, ROUNDED_CHARACTERS, ROUNDED_FONT } from '../letters.ts';

const FAMILY = 'lettering';

/** Returns a TTF file with the characters of `text` in the main font, and with the rounded characters. */
export async function mergeFonts(text: string): Promise<Buffer> {
  const read = async (file: string, characters: string) =>
    createFont(await cutFont(file, characters, 'sfnt'), { type: 'ttf' });
  const font = await read(MAIN_FONT, text);
  const rounded = await read(ROUNDED_FONT, ROUNDED_CHARACTERS);
  const copyright = [font, rounded].map((source) => source.get().name.copyright).join('\n');
  font.merge(rounded, { scale: 1 });
  font.get().name = {
    copyright,
    fontFamily: FAMILY,
    fontSubFamily: 'Regular',
    uniqueSubFamily: FAMILY,
    fullName: FAMILY,
    version: 'Version 1.0',
    postScriptName: FAMILY,
    licence: 'SIL Open Font License, Version 1.1',
    urlOfLicence: 'https://openfontlicense.org',
  };
  return font.write({ type: 'ttf' }) as Buffer;
}

/** Vite plugin that adds the font of a mini-game. Runtimes load one font file, so this file has all characters. */
export const font = (main: string): Plugin => ({
  name: 'mini-game-font',
  async generateBundle() {
    const source = await mergeFonts(charactersIn(bundlesInViewOrder(main)).join(''));
    this.emitFile({ type: 'asset', fileName: 'lettering.ttf', source });
  },
});
