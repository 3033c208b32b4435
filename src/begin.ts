import type { View } from './engine/view.ts';
import { enter } from './enter.ts';
import { BUILD, channelOf } from './script/startup/channels.ts';

const waiting = document.getElementById('waiting');

/** Starts the game. With `?draw` in the address, lets tools take screenshots instead. */
export async function begin(view: View): Promise<void> {
  const drawn = new URLSearchParams(location.search).get('draw');
  // A build for the channel `dev` is a development build, too.
  if (drawn !== null && (import.meta.env.DEV || !channelOf(BUILD))) {
    waiting?.remove();
    const { offerDrawing } = await import('./draw.ts');
    await offerDrawing(view, drawn);
    return;
  }
  view.start();
  try {
    await enter(() => waiting?.remove());
  } catch (error) {
    if (waiting) waiting.textContent = String(error);
  }
}
