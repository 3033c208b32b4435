/** Measures the mini-game for WeChat, and the web page under the same conditions. */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page, Worker } from 'playwright-core';
import { find, type Game, gameOf, tapAt } from '../browser-touches.ts';
import { startPhone } from '../minigame/phone.ts';

export interface Speed {
  /** Seconds from the start of the script to the start page. */
  start: number;
  /** Seconds from the tap on the start button to the first level. */
  level: number;
  /** Script time of a frame in the rescue game, in ms. */
  frame: number;
}

/** A slow phone needs this many times as long as this computer. */
const SLOWDOWN = 4;
/** Ms for which the browser runs before it has to pause. */
const RUN = 5;

/** Slows down the browser's pages and workers, by pausing their processes. Returns a function that ends this. */
async function slowDown(browser: Browser): Promise<() => void> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  const signal = (name: NodeJS.Signals) => {
    for (const { id, type } of processInfo) if (type === 'renderer') process.kill(id, name);
  };
  let isOn = true;
  const run = () => {
    signal('SIGCONT');
    const start = performance.now();
    const pause = () => {
      signal('SIGSTOP');
      setTimeout(run, (SLOWDOWN - 1) * (performance.now() - start));
    };
    if (isOn) setTimeout(pause, RUN);
  };
  run();
  return () => {
    isOn = false;
  };
}

/** Runs where the game will run, before the game starts. */
function prepare(): void {
  // Skip drawing, which phones do on their GPU but this browser on the CPU.
  for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext])
    Object.assign(prototype, { drawElements() {}, drawArrays() {} });
  const { performance, requestAnimationFrame: request } = globalThis;
  const frames: number[] = [];
  globalThis.requestAnimationFrame = (callback) =>
    request((now) => {
      const start = performance.now();
      callback(now);
      frames.push(performance.now() - start);
    });
  // The mini-game loses all globals but those of its runtime.
  Object.assign(globalThis.requestAnimationFrame, { frames });
}

/** Runs in the game. Resolves when a node is shown. */
const whenShown = (name: string): Promise<void> =>
  new Promise((done) => {
    const timer = setInterval(() => {
      const world = (globalThis as unknown as Partial<Game>).common?.sceneMgr?.node.parent;
      if (!world?.findByName(name)?.shown) return;
      clearInterval(timer);
      done();
    }, 5);
  });

/** Runs in the game. Returns the average script time of a frame in the rescue game. */
async function frameTime(): Promise<number> {
  const { common } = globalThis as unknown as Game;
  const { frames } = requestAnimationFrame as unknown as { frames: number[] };
  common.gotoNewGame2();
  await new Promise((done) => setTimeout(done, 4000));
  frames.length = 0;
  await new Promise((done) => setTimeout(done, 4000));
  return frames.reduce((sum, one) => sum + one) / frames.length;
}

async function measure(browser: Browser, page: Page, start: () => Promise<unknown>): Promise<Speed> {
  const seconds = async (work: () => Promise<unknown>): Promise<number> => {
    const begun = performance.now();
    await work();
    return (performance.now() - begun) / 1000;
  };
  const speed = { start: 0, level: 0, frame: 0 };
  let end = await slowDown(browser);
  speed.start = await seconds(async () => {
    await start();
    await gameOf(page).evaluate(whenShown, 'beginBtn');
  });
  end();
  // The game loads the first level in advance.
  await page.waitForTimeout(4000);
  const place = await find(page, 'beginBtn');
  end = await slowDown(browser);
  speed.level = await seconds(async () => {
    await tapAt(page, place);
    await gameOf(page).evaluate(whenShown, 'velto_kfw_level716');
  });
  end();
  speed.frame = await gameOf(page).evaluate(frameTime);
  await page.context().close();
  return speed;
}

const newPage = async (browser: Browser): Promise<Page> =>
  (await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true })).newPage();

/** Measures the web page after a first visit, so that no downloads count. */
export async function pageSpeed(browser: Browser, address: string): Promise<Speed> {
  const page = await newPage(browser);
  await page.addInitScript(prepare);
  // Each start is the first one.
  await page.addInitScript(() => localStorage.clear());
  await page.goto(address);
  await page.waitForTimeout(6000);
  return measure(browser, page, () => page.reload({ waitUntil: 'commit' }));
}

export async function miniGameSpeed(browser: Browser, address: string): Promise<Speed> {
  const page = await newPage(browser);
  await page.goto(address);
  await startPhone(page);
  await page.waitForTimeout(6000);
  // The browser has all files now, like a phone. This start has to be the first one, too.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  const worker: Worker = page.workers()[0] ?? (await page.waitForEvent('worker'));
  await worker.evaluate(prepare);
  return measure(browser, page, () => startPhone(page));
}

/** Returns the bytes of the files that players download before the game starts. */
export function mainPackageSize(folder: string, subpackages: string[]): number {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return files
    .filter((file) => !subpackages.includes(file.split(/[\\/]/)[0]))
    .map((file) => statSync(join(folder, file)))
    .reduce((sum, one) => sum + (one.isFile() ? one.size : 0), 0);
}
