import type { Page } from 'playwright-core';
import { gameWorkers } from '../browser-touches.ts';
import type { PhoneOptions } from './realm/messages.ts';

/** Starts the mini-game on a page that `serveFolder` serves. */
export async function startPhone(page: Page, options: Partial<PhoneOptions> = {}): Promise<void> {
  const worker = page.workers()[0] ?? (await page.waitForEvent('worker'));
  gameWorkers.set(page, worker);
  await page.evaluate((options) => window.startPhone(options), options);
}

/** Sends an event of the runtime, such as "Hide". */
export const sendEvent = (page: Page, event: string): Promise<void> =>
  page.evaluate((event) => window.send({ kind: 'event', event }), event);

/** Changes what the accelerometer reports. */
export const turnPhone = (page: Page, x: number, y: number, z: number): Promise<void> =>
  page.evaluate((acceleration) => window.send({ kind: 'turn', acceleration }), { x, y, z });
