/** The first seconds on a slow phone with a slow line. */
import type { Browser } from 'playwright-core';
import { type Game, tapAt } from '../finger.ts';

const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };

export interface FirstSeconds {
  /** Until the start page stands, in seconds. */
  start: number;
  /** From the tap on it to the first level. */
  level: number;
  files: number;
  bytes: number;
}

export async function firstSeconds(browser: Browser, address: string): Promise<FirstSeconds> {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true });
  const page = await context.newPage();
  // What a phone's graphics card does beside the processor.
  await page.addInitScript(() => {
    Object.assign(WebGL2RenderingContext.prototype, { drawElements() {}, drawArrays() {} });
  });
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let files = 0;
  let bytes = 0;
  const names = new Map<string, string>();
  session.on('Network.requestWillBeSent', ({ requestId, request }) => names.set(requestId, request.url));
  const t0 = Date.now();
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (names.get(requestId)?.startsWith('data:')) return;
    if (process.env.LIST) console.log(String(encodedDataLength).padStart(8), Date.now() - t0, names.get(requestId));
    files++;
    bytes += encodedDataLength;
  });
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
  await page.waitForLoadState('networkidle');
  const button = await page.evaluate(() => {
    const world = (globalThis as unknown as Game).common.sceneMgr?.node.parent;
    const { x, y } = world?.seek('beginBtn')?.getWorldPosition() ?? { x: 0, y: 0 };
    const scale = innerHeight / 1334;
    return { x: x * scale, y: innerHeight - y * scale };
  });
  const tapped = await page.evaluate(() => performance.now() / 1000);
  await tapAt(page, button);
  const level = (await shown('velto_kfw_level716')) - tapped;
  await context.close();
  return { start, level, ...first };
}
