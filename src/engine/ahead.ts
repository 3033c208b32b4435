import { drawing } from './drawing.ts';
import { written } from './label.ts';
import { painted } from './look/textures.ts';
import { readPrefab } from './resources.ts';
import type { NodeData } from './scene-data.ts';

/** A node's picture, drawn as it will be asked for and handed to the graphics card. */
function draw({ look, size, text }: NodeData): void {
  const words = text && written(text);
  const sheet = words ? painted(words.shape, words.width, words.height) : look && size && painted(look, ...size);
  if (sheet) drawing.renderer?.texture.initSource(sheet.texture.source);
}

async function drawAll(data: NodeData): Promise<void> {
  if (data.hidden) return;
  // One picture a frame, so that nobody notices.
  if (data.look || data.text) await new Promise(requestAnimationFrame);
  draw(data);
  for (const child of data.children ?? []) await drawAll(child);
}

/**
 * Fetches and draws a scene or level while nobody waits for it. One that doesn't come is asked for again by whoever
 * does.
 */
export async function foresee(...paths: string[]): Promise<void> {
  if (!drawing.on) return;
  try {
    const prefabs = await Promise.all(paths.map(readPrefab));
    for (const { root } of prefabs) await drawAll(root);
  } catch (error) {
    console.warn('ahead of time', error);
  }
}
