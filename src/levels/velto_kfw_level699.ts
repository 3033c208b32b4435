import { call, fadeTo, repeat, sequence } from '../engine/actions.ts';
import { clip } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { meets } from './forms/carry.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { swellWith } from './forms/gestures.ts';

export class velto_kfw_level699 extends DropLevel {
  spiderSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: { draw: 'circle', fill: '#b6f36b', stroke: null }, size: [130, 130] },
      { look: 'spider', size: [120, 120] },
    ],
  };
  manSpriteFrame: Look = 'superhero';
  shakeAudio = clip('velto_kfw_jump');
  /** The spider has been through the barrel. */
  isStart = false;
  protected override readonly raise = false;
  protected override readonly movers = 2;

  /** The spider swells with its web. */
  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i === this.last) swellWith(item, [this.bagArray[0]], () => !this.isEnd);
  }

  protected override moved(spider: Node, i: number): void {
    if (i !== 0 || this.isStart || !meets(spider, this.bagArray[2])) return;
    this.isStart = true;
    this.relook(spider.child(0), this.spiderSpriteFrame);
  }

  protected override released({ item, i, path, hits }: Release): void {
    this.clickMusic();
    if (i === 0) {
      if (hits[0] !== 3 || !this.isStart) return;
      item.active = false;
      this.isFinsh = true;
      this.onBtn({ target: item }, 0);
    } else if (hits.length) {
      this.onBtn({ target: item }, i);
      this.sendHome(i, path);
    } else this.slideHome(i);
  }

  protected override right(): void {
    const child = this.bagArray[3];
    this.sound(this.shakeAudio);
    child.run(
      sequence(
        repeat(3, fadeTo(0.1, 150), fadeTo(0.1, 255)),
        call(() => {
          this.relook(child, this.manSpriteFrame);
          this.tickBy(this.bagArray[this.last - 1]);
        }),
      ),
    );
  }
}
