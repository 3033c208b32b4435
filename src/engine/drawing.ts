import type { Graphics, Renderer } from 'pixi.js';
import { type Look, pictureExists, picturesOf, preload } from './look/textures.ts';
import type { NodeData } from './scene-data.ts';

export const drawing = {
  /** Set by the page; headless play draws nothing. */
  on: false,
  renderer: null as Renderer | null,
  stencil: (): Graphics => {
    throw new Error('nothing is drawn here');
  },

  /** Has every picture ready before the nodes appear, or says which entry names a missing one. */
  async prepare(source: string, nodes: NodeData[]): Promise<void> {
    for (const { name, look } of nodes) {
      const missing = look && picturesOf(look).find((picture) => !pictureExists(picture));
      if (missing) throw new Error(`${source}: ${name}: no picture "${missing}"`);
    }
    if (!drawing.on) return;
    const letters = nodes.map(({ text }) => text?.text ?? '').join('');
    await preload([
      { draw: 'text', lines: [letters], size: 1 },
      ...nodes.flatMap(({ look }): Look[] => (look ? [look] : [])),
    ]);
  },
};
