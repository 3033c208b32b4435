import { delay, moveTo, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { dropLevel, MixLevel, type Release } from './forms/drop.ts';
import { meadow } from './forms/places.ts';
import { group, hidden, tap, thing } from './forms/scene.ts';
import { fence, outdoors } from './forms/scenery.ts';

/** No calf yet: the two old ones have to meet first. */
export class velto_kfw_level645 extends MixLevel {
  heart = node();
  /** The two old ones have met. */
  isRuning = false;
  protected override readonly rightId = 2;
  protected override readonly needsFlag = false;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }

  protected override moved(_item: Node, i: number): void {
    if (!this.hits(i).length) return;
    this.isRuning = true;
    this.isMoving = false;
    this.clickMusic();
    this.bagArray.forEach((cow, k) => {
      const { x, y } = this.initPos[k].pos;
      cow.run(moveTo(0.1, k ? x + 50 : x - 50, y));
    });
    this.after(0.1, () => this.love());
  }

  private love(): void {
    const pulse = () => repeatForever(scaleTo(0.3, 0.9), scaleTo(0.3, 1));
    this.heart.active = true;
    this.heart.children.forEach((one, k) => {
      one.scale = 0;
      one.run(sequence(delay(k && 0.3 + 0.3 * k), scaleTo(0.2, 1), ...(k ? [] : [pulse()])));
    });
    for (const cow of this.bagArray) cow.run(pulse());
  }

  protected override released({ item, tap }: Release): void {
    if (tap) this.refuse(item);
  }
}

export default dropLevel(
  velto_kfw_level645,
  {
    ask: '请点击小牛！',
    hint: '它俩离得太远了。',
    answer: '把两头大牛拖到一起，等小牛出生，再点小牛。',
    praise: '小牛：我一出生就有人点赞？',
  },
  [
    thing('cow1', [-175, 130], 'ox', 240),
    thing('cow2', [175, 130], { draw: 'layers', layers: [{ look: 'cow', size: [240, 240], flip: true }] }, 240),
  ],
  [
    outdoors(70),
    fence(74, 110),
    meadow(70),
    hidden(
      group(
        'heart',
        [0, 0],
        [
          thing('love', [0, 190], 'red-heart', 120),
          thing('bottle', [-170, -220], 'baby-bottle', 100),
          thing('grass', [170, -230], 'herb', 110),
          thing('calf', [0, -190], 'cow', 150, { click: tap('onBtn', 2) }),
        ],
      ),
    ),
  ],
  { tick: [0, -360] },
);
