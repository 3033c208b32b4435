import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { DESIGN } from '../src/engine/screen.ts';
import { TITLE } from '../src/resources/scene/title.ts';
import { MAIN_FONT } from './letters.ts';

/** Distance from the middle of a line to its baseline, divided by the font size. */
const BASELINE = 0.36;

/** Returns an SVG image of the game's name, as large as the screen. */
async function draw(): Promise<string> {
  const { Blob, Face, Font } = await import('harfbuzzjs');
  const face = new Face(new Blob(readFileSync(`node_modules/${MAIN_FONT}`)));
  const font = new Font(face);
  const [x, y] = TITLE.at;
  const size = TITLE.letters * TITLE.scale;
  const lines = TITLE.lines.map(({ words, y: up, ink }) => {
    let wide = 0;
    const letters = Array.from(words, (letter) => {
      const glyph = font.glyph(letter.codePointAt(0) as number) as number;
      const path = `<path d='${font.glyphToPath(glyph)}' transform='translate(${wide})'/>`;
      wide += font.glyphHAdvance(glyph);
      return path;
    });
    const scale = size / face.upem;
    const left = DESIGN.width / 2 + x - (wide * scale) / 2;
    const foot = DESIGN.height / 2 - y - up * TITLE.scale + BASELINE * size;
    const place = `translate(${left.toFixed(2)} ${foot.toFixed(2)}) scale(${scale} ${-scale})`;
    return `<g fill='${ink}' transform='${place}'>${letters.join('')}</g>`;
  });
  const view = `0 0 ${DESIGN.width} ${DESIGN.height}`;
  return `<svg xmlns='http://www.w3.org/2000/svg' viewBox='${view}'>${lines.join('')}</svg>`;
}

/** Adds the CSS variable `--title`: an image that the page shows until the first scene is ready. */
export const title = (): Plugin => ({
  name: 'title',
  async transformIndexHtml() {
    const picture = (await draw()).replace(/[<>#]/g, encodeURIComponent);
    return [{ tag: 'style', children: `:root{--title:url("data:image/svg+xml,${picture}")}`, injectTo: 'head' }];
  },
});
