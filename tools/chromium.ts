import { type Browser, chromium } from 'playwright-core';
import { findChromium } from './setup.mjs';

const FLAGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  '--autoplay-policy=no-user-gesture-required',
];

/** A Chromium without a window that draws WebGL in software. */
export async function openChromium(flags: string[] = []): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('No Chromium found: install one, or set CHROMIUM to its path.');
  return chromium.launch({
    executablePath,
    args: [...FLAGS, ...flags],
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
