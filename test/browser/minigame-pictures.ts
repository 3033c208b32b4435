import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openAt, useBrowser } from '../../tools/browser-test.ts';
import type { PictureSource } from '../../tools/minigame/compare.ts';
import { toCommands } from '../../tools/minigame/pictures.ts';
import { imagesByBundle, svg } from '../../tools/pictures.ts';
import { type Served, serveSource } from '../../tools/serve.ts';

/** Greatest difference of a colour value that nobody sees. Values reach from 0 to 255. */
const INVISIBLE = 48;

useBrowser();

let source: Served;
beforeAll(async () => {
  source = await serveSource();
});
afterAll(() => source.close());

/** The functions of `compare.ts`, which are global in the page. */
type Comparison = typeof globalThis & typeof import('../../tools/minigame/compare.ts');

async function openComparison(): Promise<Page> {
  const page = await openAt('about:blank');
  const address = `${source.address}comparison`;
  const body = `<script type="module">
    import * as comparison from '/tools/minigame/compare.ts';
    Object.assign(globalThis, comparison);
  </script>`;
  await page.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(address);
  await page.waitForFunction('globalThis.comparePictures');
  return page;
}

function sourceOf(name: string): PictureSource {
  const file = svg(name) ?? '';
  return { name, svg: file, commands: toCommands(file) };
}

test('mini-games draw all pictures like browsers draw the SVG files', async () => {
  const names = [...imagesByBundle('src/minigame.ts')].flatMap(([, pictures]) => pictures);
  expect(names.length).toBeGreaterThan(1000);
  // Browsers can't read the file "bald". The game doesn't show it, but a node has the same name.
  const sources = names.filter((name) => name !== 'bald').map(sourceOf);
  const page = await openComparison();
  const differences = await page.evaluate((all) => (globalThis as Comparison).comparePictures(all), sources);
  expect(differences.filter(([, difference]) => difference > INVISIBLE)).toEqual([]);
});

test('the opacity and the blend mode of a layer apply to a picture as a whole', async () => {
  const page = await openComparison();
  const differences = await page.evaluate(async (sources) => {
    const { comparePictures } = globalThis as Comparison;
    const faint = await comparePictures(sources, (ctx) => {
      ctx.rotate(0.2);
      ctx.globalAlpha = 0.5;
    });
    const erasing = await comparePictures(sources, (ctx) => {
      ctx.scale(0.5, 0.7);
      ctx.globalCompositeOperation = 'destination-out';
    });
    return [...faint, ...erasing];
  }, ['own/stamp', 'bullseye', 'soccer-ball', 'baby'].map(sourceOf));
  expect(differences.filter(([, difference]) => difference > INVISIBLE)).toEqual([]);
});

test('mini-games draw SVG paths like browsers', async () => {
  const paths = [
    // Lines, also with relative and with left out commands
    'M10 10H80v30l-20,20 10 5V90h-50L10 60zm20 20h20v20h-20z',
    // Numbers without separators
    'M.5.5 90-.5 50.5 90.25-0 5e1Z',
    // Smooth curves
    'M10 50C10 10 40 10 50 50S80 90 90 50s-60-60-70 0M10 80q10-20 20 0t20 0T70 80',
    // All arcs between two points, an ellipse that is too small, a rotated ellipse, an almost full circle
    'M20 20A20 20 0 0 0 40 40M20 20A20 20 0 0 1 40 40M60 20A20 20 0 1 0 80 40M60 20a20 20 0 1 1 20 20',
    'M10 50a5 10 0 0 1 40 0ZM50 60a30 15 30 1 0 20 10ZM30 60a12 12 0 1 0 .1 0Z',
  ];
  const page = await openComparison();
  const differences = await page.evaluate(
    (all) => all.map((path) => [path, (globalThis as Comparison).comparePath(path)] as const),
    paths,
  );
  expect(differences.filter(([, difference]) => difference > INVISIBLE)).toEqual([]);
});
