import { View } from './View.ts';

/** A cell of a list. */
export class ScrollItem extends View {
  /** The item it shows. */
  index = -1;
}
