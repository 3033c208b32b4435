/** Measures the first seconds on a slow phone with a slow connection. */
import type { Browser } from 'playwright-core';
import { type Game, tapAt } from '../browser-touches.ts';

/** 1.6 Mbit/s, with a latency of 150 ms. */
const SLOW_NETWORK = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };
const CPU_SLOWDOWN = 4;

export interface FirstSeconds {
  /** Seconds until the start page is shown. */
  start: number;
  /** Seconds from the tap on the start button to the first level. */
  level: number;
  /** Files and bytes downloaded until the start page is shown. */
  files: number;
  bytes: number;
  /** Files and bytes downloaded, including preloaded files. */
  allFiles: number;
  allBytes: number;
}

export async function firstSeconds(browser: Browser, address: string): Promise<FirstSeconds> {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true });
  const page = await context.newPage();
  // Skip drawing, which phones do on their GPU but this browser on the CPU.
  await page.addInitScript(() => {
    Object.assign(WebGL2RenderingContext.prototype, { drawElements() {}, drawArrays() {} });
  });
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });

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

  /** Waits until a node is shown and returns the seconds since the page was requested. */
  const shown = async (name: string): Promise<number> => {
    const at = await page.waitForFunction((name) => {
      const world = (globalThis as unknown as Partial<Game>).common?.sceneMgr?.node.parent;
      return world?.findByName(name)?.shown && performance.now();
    }, name);
    return ((await at.jsonValue()) as number) / 1000;
  };

  await page.goto(address, { waitUntil: 'commit' });
  const start = await shown('beginBtn');
  const first = { files, bytes };
  // Wait for the preloaded files.
  await page.waitForTimeout(4000);
  const all = { allFiles: files, allBytes: bytes };
  const [place, tapped] = await page.evaluate(() => {
    const world = (globalThis as unknown as Game).common.sceneMgr?.node.parent;
    const { x, y } = world?.findByName('beginBtn')?.getWorldPosition() ?? { x: 0, y: 0 };
    const scale = innerHeight / 1334;
    return [{ x: x * scale, y: innerHeight - y * scale }, performance.now() / 1000] as const;
  });
  await tapAt(page, place);
  const level = (await shown('velto_kfw_level716')) - tapped;
  await context.close();
  return { start, level, ...first, ...all };
}
