import { type Browser, chromium, type LaunchOptions } from 'playwright-core';
import { findChromium, needChromium } from './setup.mjs';

const FLAGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  // 2D drawing is faster on the CPU than on the emulated GPU.
  '--disable-accelerated-2d-canvas',
  '--disable-gpu-rasterization',
  '--disable-gpu-compositing',
  '--in-process-gpu',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
];

export function launchOptions(flags: string[] = []): LaunchOptions {
  needChromium();
  return {
    executablePath: findChromium() ?? undefined,
    args: [...FLAGS, ...flags],
    chromiumSandbox: process.getuid?.() !== 0,
  };
}

/** Starts a headless Chromium that draws WebGL in software. */
export const openChromium = (flags?: string[]): Promise<Browser> => chromium.launch(launchOptions(flags));
