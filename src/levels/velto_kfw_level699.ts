import { call, fadeTo, repeat, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { isOn } from '../engine/seen.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { swellWith } from './forms/gestures.ts';
import { level, text, thing } from './forms/scene.ts';

export class velto_kfw_level699 extends DropLevel {
  protected readonly rule = { drag: ['spider', 'hat', 'bucket'], onto: ['bucket', 'boy', 'web'], answer: null };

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

  /** The spider swells with its web. */
  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (item.name === 'web') swellWith(item, [this.thing('spider')], () => !this.isEnd);
  }

  protected override moved(): void {
    const [spider, , bucket] = this.bagArray;
    if (this.isStart || !isOn(spider, bucket)) return;
    this.isStart = true;
    this.relook(spider.child(0), this.spiderSpriteFrame);
  }

  protected override released({ item, i, path, hits, places }: Release): void {
    this.clickMusic();
    if (item.name === 'spider') {
      if (places[0] !== 'boy') return;
      item.active = !this.isStart;
      this.isFinsh = this.isStart;
      this.onBtn({ target: item }, 0);
    } else if (hits.length && !(item.name === 'bucket' && this.isStart)) {
      this.onBtn({ target: item }, i);
      this.sendHome(i, path);
    } else this.slideHome(i);
  }

  protected override right(): void {
    const child = this.thing('boy');
    this.sound(this.shakeAudio);
    child.run(
      sequence(
        repeat(3, fadeTo(0.1, 150), fadeTo(0.1, 255)),
        call(() => {
          this.relook(child, this.manSpriteFrame);
          this.tickBy(this.thing('boy'));
        }),
      ),
    );
  }
}

export default level(
  velto_kfw_level699,
  {
    ask: '又有人要你帮忙。',
    hint: '英雄多半是被咬出来的。',
    answer: '让蜘蛛从放射桶上爬过，再把它放到孩子身上。',
    praise: '能力越大，作业越多。',
  },
  [
    thing('web', [-230, 260], 'spider-web', 230),
    thing(
      'bucket',
      [-210, -230],
      {
        draw: 'layers',
        layers: [
          { look: 'oil-drum', size: [230, 230] },
          { look: 'radioactive', size: [76, 76] },
        ],
      },
      230,
    ),
    thing('boy', [170, -230], 'boy', 250),
    thing('bubble', [170, 0], { draw: 'bubble', tail: 0.5 }, [340, 130], {
      children: [text('wish', [0, 12], '我想当英雄！', 40)],
    }),
    thing('hat', [240, 250], 'top-hat', 140),
    { name: 'spider', at: [-230, 210], size: [120, 120], children: [thing('pic', [0, 0], 'spider', 130)] },
  ],
  { bind: { bagArray: ['spider', 'hat', 'bucket', 'boy', 'web'].map((name) => node(name)) } },
);
