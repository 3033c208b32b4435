import { expect, onTestFinished, test } from 'vitest';
import { openAt, useBrowser } from '../../tools/player.ts';
import { serveSource } from '../../tools/serve.ts';
import { ALL, playAll } from '../kinds/play.ts';

useBrowser();

test('the scene that headless play goes through, with real pointers, letters and a sensor', async () => {
  const served = await serveSource();
  onTestFinished(() => served.close());
  const page = await openAt(`${served.address}test/kinds/`);
  const done = () => page.evaluate(() => window.done());
  await expect.poll(done, { timeout: 20_000 }).toEqual([]);
  await playAll({
    async finger(kind, x, y, id = 0) {
      await page.evaluate(
        ([name, pointerId, clientX, clientY]) => {
          const event = new PointerEvent(name, { pointerId, clientX, clientY, bubbles: true });
          // Made-up pointers can't be captured.
          HTMLCanvasElement.prototype.setPointerCapture = () => {};
          document.querySelector('canvas')?.dispatchEvent(event);
          return new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
        },
        [{ start: 'pointerdown', move: 'pointermove', end: 'pointerup' }[kind], id, x / 2, (1334 - y) / 2] as const,
      );
    },
    async type(text) {
      await page.locator('input').fill(text);
    },
    async shake() {
      await page.evaluate(() => {
        dispatchEvent(new DeviceMotionEvent('devicemotion', { acceleration: { x: 30, y: 0, z: 0 } }));
      });
    },
  });
  await expect.poll(done).toEqual(ALL);
}, 60_000);
