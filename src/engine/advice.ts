import { INK } from './look/shapes.ts';
import { font } from './look/text.ts';

/** Small print to the left of a level, hidden at first; touches go through it. */
export function advice(words: string, bottom: string): HTMLElement {
  const note = document.createElement('div');
  note.style.cssText = `position:fixed;left:max(2vmin, 50vw - 28vh - 188px);bottom:${bottom};width:140px;display:none;
    pointer-events:none;text-align:center;white-space:pre-line;color:${INK};font:${font(13)};line-height:1.35`;
  note.append(words);
  return note;
}

export function showIf(note: HTMLElement, wanted: boolean): void {
  const display = wanted ? '' : 'none';
  if (note.style.display !== display) note.style.display = display;
}
