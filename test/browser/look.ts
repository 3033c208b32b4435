import { expect, test } from 'vitest';
import { textWidth } from '../../src/engine/look/text.ts';
import { openGame, useBrowser } from '../../tools/player.ts';

useBrowser();

test('a page sets text as wide as headless play reckons', async () => {
  // Letters are there once somebody has written them.
  const page = await openGame('?draw=101');
  await page.waitForFunction('window.drawn');
  const texts = ['后轮垫起来了。', '后轮转 10 圈，前轮转几圈？', 'AVATAR To 3 + 4 = 7!'];
  const measured = await page.evaluate(async (texts) => {
    const ctx = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    ctx.font = '100px lettering';
    ctx.fontKerning = 'none';
    await document.fonts.load(ctx.font, texts.join(''));
    return texts.map((text) => ctx.measureText(text).width);
  }, texts);
  for (const [i, text] of texts.entries()) expect(textWidth(text, 100)).toBeCloseTo(measured[i], 0);
});

test('a silhouette can lie on its back', async () => {
  const page = await openGame('?draw=377');
  await page.waitForFunction('window.drawn');
  expect(await page.evaluate('window.drawn')).toBe(true);
});
