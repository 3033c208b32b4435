import { delay, fadeIn, fadeOut, jumpBy, moveTo, sequence, spawn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { CREAM } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { nearest } from '../engine/seen.ts';
import { within } from './forms/area.ts';
import { carry } from './forms/carry.ts';
import { shelf } from './forms/places.ts';
import { UpturnedLevel } from './forms/posture.ts';
import { level, rows, tap, thing, word } from './forms/scene.ts';

export class velto_kfw_level592 extends UpturnedLevel {
  /** The lid hangs open beside it. */
  protected readonly boxSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'bucket', size: [230, 230], at: [-24, -11] },
      { look: { draw: 'box', radius: 8, fill: CREAM, line: 4 }, size: [120, 54], at: [-24, -22] },
      { look: { draw: 'text', lines: ['垃圾桶'], size: 34 }, size: [120, 54], at: [-24, -22] },
    ],
  };
  protected override readonly rise = 200;
  protected override readonly beside = { x: 100, y: -150 };

  rubbish = node();
  fly = node();
  bins = nodes('item');

  override onLoad(): void {
    super.onLoad();
    const { x, y } = this.rubbish;
    carry(this, this.rubbish, {
      step: within(-400, 450),
      lifted: (tap) => {
        const bin = tap ? undefined : nearest(this.rubbish, [...this.bins, this.boxSprite.node]);
        if (bin) this.fill(bin);
        else this.rubbish.run(moveTo(0.2, x, y));
      },
    });
  }

  /** Whatever holds rubbish is a bin for it. */
  private fill(bin: Node): void {
    this.isEnd = true;
    this.posture.stop();
    this.rubbish.run(moveTo(0.1, bin.x, bin.y));
    this.playRightAction(bin, { x: 60, y: -130 });
  }

  /** Touched, the bucket gives off a fly, and no more. */
  buzz(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.fly.stopAllActions();
    this.fly.position = { x: spots[2][0], y: spots[2][1] + 90 };
    this.fly.run(spawn(sequence(fadeIn(0.1), delay(0.9), fadeOut(0.3)), jumpBy(1.3, 90, 60, 30, 4)));
  }

  protected override reveal(): void {
    const { node: box } = this.boxSprite;
    [box.width, box.height, box.anchorX] = [243, 253, 0.4];
    super.reveal();
  }
}

const spots = rows(4, 2, [330, 360], -30);

export default level(
  velto_kfw_level592,
  {
    ask: ['哪个是', word('rubbish', '垃圾'), '桶？'],
    hint: '装什么，就是什么桶。',
    answer: '把手机倒过来，水桶里掉出来的全是垃圾。',
    praise: '水桶：别说出去，我就兼个职。',
  },
  [
    shelf(0, 46),
    shelf(0, -314),
    thing('item1', spots[0], 'oil-drum', 230, { click: tap('onBtn', 1) }),
    thing('item2', spots[1], 'popcorn', 230, { click: tap('onBtn', 1) }),
    thing('box', spots[2], 'bucket', 230, { click: tap('buzz') }),
    thing('item4', spots[3], 'basket', 230, { click: tap('onBtn', 1) }),
    thing('fly', [spots[2][0], spots[2][1] + 90], 'fly', 60, { opacity: 0 }),
    thing(
      'dice',
      [spots[2][0], spots[2][1] - 45],
      {
        draw: 'layers',
        layers: [
          { look: 'rolled-up-newspaper', size: [90, 90], at: [-50, -10] },
          { look: 'banana', size: [90, 90], at: [45, -20], rotation: 140 },
          { look: 'fly', size: [54, 54], at: [0, 50] },
        ],
      },
      [200, 160],
      { opacity: 0 },
    ),
  ],
);
