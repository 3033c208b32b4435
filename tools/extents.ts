/** Measures how much of its frame each picture fills and writes src/engine/look/extents.ts: `npm run extents`. To be run after new pictures. */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { extents } from '../src/engine/look/extents.ts';
import { openChromium } from './chromium.ts';
import { namedIn } from './pictures.ts';
import { serveSource } from './serve.ts';

/** What is within so many 32nds of this, and nowhere empty, needs no entry. */
const USUAL = [1, 1, 31, 31];
const CLOSE = 1;
/** So many rows and columns of a picture are told to be empty or not. */
const CELLS = 5;

const named = new Set<string>();
for (const file of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  if (file.endsWith('.ts')) for (const name of namedIn(readFileSync(join('src', file), 'utf8'))) named.add(name);
}

const [served, browser] = await Promise.all([serveSource(), openChromium()]);
const page = await browser.newPage();
await page.goto(`${served.address}pictures/own/video.svg`);
const rows: string[] = [];
for (const name of [...named].filter((one) => !one.includes('*')).sort()) {
  const box = await page.evaluate(
    async ([name, cells]) => {
      const answer = await fetch(`/pictures/${name}.svg?flat`);
      if (!answer.ok) return null;
      const image = new Image();
      image.src = URL.createObjectURL(await answer.blob());
      // Some names in the code only look like those of pictures.
      const shown = await image.decode().then(
        () => true,
        () => false,
      );
      if (!shown) return null;
      const side = 64;
      const canvas = new OffscreenCanvas(side, side);
      const pen = canvas.getContext('2d');
      if (!pen) return null;
      pen.drawImage(image, 0, 0, side, side);
      const { data } = pen.getImageData(0, 0, side, side);
      let [left, top, right, bottom] = [side, side, 0, 0];
      for (let i = 0; i < side * side; i++) {
        if (data[i * 4 + 3] < 60) continue;
        const [x, y] = [i % side, Math.floor(i / side)];
        left = Math.min(left, x);
        right = Math.max(right, x + 1);
        top = Math.min(top, y);
        bottom = Math.max(bottom, y + 1);
      }
      // A grid of cells within these edges: a bit each, set where nothing is drawn.
      const all = new Array(cells * cells).fill(0);
      for (let y = top; y < bottom; y++)
        for (let x = left; x < right; x++) {
          if (data[(y * side + x) * 4 + 3] < 60) continue;
          const [column, row] = [((x - left) * cells) / (right - left), ((y - top) * cells) / (bottom - top)];
          all[Math.floor(row) * cells + Math.floor(column)]++;
        }
      const empty = all.reduce((bits, pixels, i) => bits + (pixels ? 0 : 2 ** i), 0);
      return { edges: [left, top, right, bottom].map((edge) => Math.round(edge / 2)), empty };
    },
    [name, CELLS] as const,
  );
  if (!box) continue;
  const { edges, empty } = box;
  if (!empty && edges.every((edge, i) => Math.abs(edge - USUAL[i]) <= CLOSE)) continue;
  rows.push(`${name} ${edges.map((edge) => edge.toString(36)).join('')}${empty ? empty.toString(36) : ''}`);
}
writeFileSync(
  'src/engine/look/extents.ts',
  `// Made by tools/extents.ts.

/** Left, top, right and bottom edge of most pictures, in 32nds of their frame. */
export const USUAL = [${USUAL.join(', ')}];
/** So many rows and columns between these edges are known to be empty or not. */
export const CELLS = ${CELLS};
/** The edges of pictures that fill less than their frame, and which of their cells are empty, a bit each. */
export const extents = \`\n${rows.join('\n')}\n\`;\n`,
);
const changed = rows.filter((row) => !extents.split('\n').includes(row));
console.log(changed.length ? `Measured anew:\n${changed.join('\n')}` : 'No picture is new.');
await Promise.all([browser.close(), served.close()]);
