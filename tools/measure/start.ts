/** The first seconds on a slow phone with a slow line. */
import type { Browser } from 'playwright-core';
import { type Game, tapAt } from '../finger.ts';

/** 1.6 Mbit/s and 150 ms. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };
/** How many times slower than this machine's the phone's processor is. */
const SLOWER = 4;

export interface FirstSeconds {
  /** Seconds until the start page stands, and from the tap on its button to the first level. */
  start: number;
  level: number;
  /** What came until then, and what had come when all was quiet again. */
  files: number;
  bytes: number;
  allFiles: number;
  allBytes: number;
}

export async function firstSeconds(browser: Browser, address: string): Promise<FirstSeconds> {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true });
  const page = await context.newPage();
  // A phone's graphics card does this beside the processor.
  await page.addInitScript(() => {
    Object.assign(WebGL2RenderingContext.prototype, { drawElements() {}, drawArrays() {} });
  });
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });

  let [files, bytes] = [0, 0];
  const inside = new Set<string>();
  session.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (request.url.startsWith('data:')) inside.add(requestId);
  });
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (inside.has(requestId)) return;
    files++;
    bytes += encodedDataLength;
  });

  /** When a thing appeared, in seconds after the page was asked for. */
  const shown = async (name: string): Promise<number> => {
    const at = await page.waitForFunction((name) => {
      const world = (globalThis as unknown as Partial<Game>).common?.sceneMgr?.node.parent;
      return world?.seek(name)?.shown && performance.now();
    }, name);
    return ((await at.jsonValue()) as number) / 1000;
  };

  await page.goto(address, { waitUntil: 'commit' });
  const start = await shown('beginBtn');
  const first = { files, bytes };
  // What it fetches for later comes in several turns; after 6 s it goes on by itself.
  await page.waitForTimeout(4000);
  const all = { allFiles: files, allBytes: bytes };
  const [place, tapped] = await page.evaluate(() => {
    const world = (globalThis as unknown as Game).common.sceneMgr?.node.parent;
    const { x, y } = world?.seek('beginBtn')?.getWorldPosition() ?? { x: 0, y: 0 };
    const scale = innerHeight / 1334;
    return [{ x: x * scale, y: innerHeight - y * scale }, performance.now() / 1000] as const;
  });
  await tapAt(page, place);
  const level = (await shown('velto_kfw_level716')) - tapped;
  await context.close();
  return { start, level, ...first, ...all };
}
