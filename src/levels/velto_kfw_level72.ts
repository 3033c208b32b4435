import { delay, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** How large and how many seconds each picture is shown. */
const SHOW = [
  [2, 1],
  [2, 1],
  [1, 1],
  [2, 2],
];

/** The last picture is dark: it mirrors the player. */
export class velto_kfw_level72 extends ClassicCounter {
  node1 = node();
  imageList = nodes('image');
  textList = nodes('text');
  answer = 4;

  override onLoad(): void {
    this.node1.active = false;
    let start = 0;
    SHOW.forEach(([size, seconds], i) => {
      const image = this.imageList[i];
      image.scale = 0;
      image.run(sequence(delay(start), scaleTo(0.5, size), delay(seconds), scaleTo(0.5, 0)));
      start += seconds + 1;
    });
    this.after(start, () => {
      this.node1.active = true;
    });
  }

  protected override reveal(done: () => void): void {
    const [prompt, praise] = this.textList;
    prompt.active = false;
    praise.active = true;
    done();
  }
}
