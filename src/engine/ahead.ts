import { drawing } from './drawing.ts';
import { written } from './label.ts';
import { painted } from './look/textures.ts';
import { readPrefab } from './resources.ts';
import type { NodeData } from './scene-data.ts';

/** Renders a node's texture in advance and uploads it to the GPU. */
function draw({ look, size, text }: NodeData): void {
  const words = text && written(text);
  const sheet = words ? painted(words.shape, words.width, words.height) : look && size && painted(look, ...size);
  if (sheet) drawing.renderer?.texture.initSource(sheet.texture.source);
}

async function drawAll(data: NodeData): Promise<void> {
  if (data.hidden) return;
  // One node per frame, so that the game doesn't stutter.
  if (data.look || data.text) await new Promise(requestAnimationFrame);
  draw(data);
  for (const child of data.children ?? []) await drawAll(child);
}

/**
 * Loads scenes or levels and renders their textures before the player opens them. Errors are only logged: opening the
 * scene or level loads it again.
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
