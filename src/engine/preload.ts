import { drawing } from './drawing.ts';
import { layoutText } from './label.ts';
import { textureOf } from './look/textures.ts';
import { readPrefab } from './resources.ts';
import type { NodeData } from './scene-data.ts';

/** Renders a node's texture in advance and uploads it to the GPU. */
function renderTexture({ look, size, text }: NodeData): void {
  const words = text && layoutText(text);
  const sheet = words ? textureOf(words.shape, words.width, words.height) : look && size && textureOf(look, ...size);
  if (sheet) drawing.renderer?.texture.initSource(sheet.texture.source);
}

async function renderTextures(data: NodeData): Promise<void> {
  if (data.hidden) return;
  // One node per frame, so that the game doesn't stutter.
  if (data.look || data.text) await new Promise(requestAnimationFrame);
  renderTexture(data);
  for (const child of data.children ?? []) await renderTextures(child);
}

/** Loads scenes or levels and renders their textures before they are needed. */
export async function preloadPrefabs(...paths: string[]): Promise<void> {
  if (!drawing.on) return;
  try {
    const prefabs = await Promise.all(paths.map(readPrefab));
    for (const { root } of prefabs) await renderTextures(root);
  } catch (error) {
    console.warn('ahead of time', error);
  }
}
