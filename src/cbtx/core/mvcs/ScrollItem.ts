import { View } from './View.ts';

export class ScrollItem extends View {
  /** Index of the list item that the cell shows. */
  index = -1;
}
