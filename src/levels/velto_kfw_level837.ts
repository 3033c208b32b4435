import { call, delay, fadeIn, fadeOut, sequence, tintTo, wobble } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { hopTwice } from './forms/animations.ts';
import { onWag } from './forms/gestures.ts';
import { person } from './forms/people.ts';
import { meadow } from './forms/places.ts';
import { group, hidden, level, tap, thing } from './forms/scene.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

const HERO = { show: 'hero', sound: 'velto_kfw_jump' };

export class velto_kfw_level837 extends StepLevel {
  protected override readonly drags = ['wand1', 'book', 'drumstick', 'egg'];
  protected readonly steps = [
    own('third', { show: 'wand2', hide: 'wand1', sound: null }),
    drop('wand2', 'egg', { show: 'egg1' }),
    drop('egg1', 'child', { ...HERO, after: () => this.cheer() }),
  ];
  count = 0;

  protected override refuse(item: Node): void {
    if (item.name === 'wand1') this.sendHome(item);
    else if (item.name === 'wand2' && this.meet(item, this.thing('child'))) this.enchant();
    else super.refuse(item);
  }

  /** He takes the magic without the egg as well. */
  private enchant(): void {
    this.state = this.steps.length - 1;
    this.advance({ ...HERO, hide: ['wand2', 'child'], after: () => this.cheer() });
  }

  override onLoad(): void {
    super.onLoad();
    const wand = this.thing('wand1');
    onWag(wand, () => this.did('third'));
  }

  /** Whoever points it at the boy needs fewer goes, and no egg. */
  onClickMagicwandk(): void {
    const child = this.thing('child');
    if (!this.meet(this.thing('wand1'), child)) this.stir(1);
    else if (this.stir(2)) this.enchant();
    else if (!this.state) this.say(child, '有火花！再来一下！');
  }

  /** Larger and brighter with every touch, and free at the third. */
  private stir(by: number): boolean {
    if (this.state !== 0) return false;
    this.playBtnSound();
    this.count += by;
    if (this.count > 2) return this.did('third');
    const [wand, spark] = [this.thing('wand1'), this.thing('spark')];
    wand.run(wobble());
    wand.scale = 1 + 0.15 * this.count;
    wand.run(tintTo(0.2, this.count > 1 ? 0xe8e8e8 : 0xcccccc));
    spark.position = { x: wand.x + 60, y: wand.y + 110 };
    spark.run(sequence(fadeIn(0.1), delay(0.7), fadeOut(0.2)));
    return false;
  }

  private cheer(): void {
    this.thing('hero').run(
      sequence(
        hopTwice(),
        call(() => this.playRightAction()),
      ),
    );
  }
}

export default level(
  velto_kfw_level837,
  {
    ask: '让他变身超级英雄！',
    hint: '魔法棒好像卡住了，多点几下。',
    answer: '连点三下魔法棒，把它拖到鸡蛋上，再把带星星的蛋给他吃。',
    praise: '英雄：先救世界，再写作业。',
  },
  [
    hidden(thing('hero', [0, 70], 'man-superhero', 360)),
    meadow(-70),
    person('child', [0, 90], 'boy', 400),
    thing('wand1', [-250, -310], 'magic-wand', 140, { click: tap('onClickMagicwandk'), color: 0xaaaaaa }),
    hidden(thing('wand2', [-250, -310], 'magic-wand', 170)),
    thing('spark', [-190, -200], 'sparkles', 120, { opacity: 0, z: 3 }),
    thing('egg', [-70, -310], 'egg', 130),
    hidden(
      group('egg1', [-70, -310], [thing('shell', [0, 0], 'egg', 150), thing('star', [0, -10], 'star', 70)], {
        size: [150, 150],
      }),
    ),
    thing('drumstick', [100, -310], 'poultry-leg', 130),
    thing('book', [260, -310], 'blue-book', 130),
  ],
);
