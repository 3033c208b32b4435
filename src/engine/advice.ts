import { Rect } from './geometry.ts';
import { glass } from './glass.ts';
import { INK } from './look/shapes.ts';
import { font } from './look/text.ts';
import { scenes } from './scenes.ts';
import { screen } from './screen.ts';
import { freest } from './seen.ts';

const WIDTH = 140;

/** Whether there is room for small print beside a level. */
const hasMargin = (): boolean => glass.width - 0.57 * glass.height > 2 * WIDTH;

/** Small print to the left of a level, hidden at first; touches go through it. */
export function advice(words: string, bottom: string): HTMLElement {
  const note = document.createElement('div');
  note.style.cssText = `position:fixed;left:max(2vmin, 50vw - 28vh - 188px);bottom:${bottom};width:${WIDTH}px;display:none;
    pointer-events:none;text-align:center;white-space:pre-line;color:${INK};font:${font(13)};line-height:1.35`;
  note.append(words);
  return note;
}

export function showIf(note: HTMLElement, wanted: boolean): void {
  const display = wanted ? '' : 'none';
  if (note.style.display !== display) note.style.display = display;
}

/** Where there is no margin, something of that size goes to the place where it hides least of the picture. */
export function freePlace(width: number, height: number): { left: number; top: number } | null {
  if (hasMargin()) return null;
  const STEP = 12;
  const { scale } = screen;
  const places: Rect[] = [];
  for (let top = glass.height - height - 4; top > 4; top -= STEP)
    for (let left = 4; left < glass.width - width; left += STEP) {
      const [x, y] = [left / scale, (glass.height - top) / scale];
      places.push(new Rect(x, y - height / scale, x + width / scale, y));
    }
  const { left, top } = freest(places, scenes.world);
  return { left: left * scale, top: glass.height - top * scale };
}
