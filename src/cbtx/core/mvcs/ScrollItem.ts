import { View } from './View.ts';

export class ScrollItem extends View {
  index = -1;
}
