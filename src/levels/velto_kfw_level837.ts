import { call, sequence, wobble } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { hopTwice } from './forms/animations.ts';
import { onStroke, onWag } from './forms/gestures.ts';
import { group, hidden, level, tap, thing } from './forms/scene.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

const HERO = { show: 'hero', sound: 'velto_kfw_jump' };

export class velto_kfw_level837 extends StepLevel {
  protected override readonly drags = ['book', 'drumstick', 'egg'];
  protected readonly steps = [
    own('third', { show: 'wand2', hide: 'wand1', sound: null }),
    drop('wand2', 'egg', { show: 'egg1' }),
    drop('egg1', 'child', { ...HERO, after: () => this.cheer() }),
  ];
  count = 0;

  /** He takes the magic without the egg as well. */
  protected override refuse(item: Node): void {
    if (item.name !== 'wand2' || !this.meet(item, this.thing('child'))) {
      super.refuse(item);
      return;
    }
    this.state = this.steps.length - 1;
    this.advance({ ...HERO, hide: ['wand2', 'child'], after: () => this.cheer() });
  }

  override onLoad(): void {
    super.onLoad();
    onStroke(this.thing('wand1'), ({ x, y }) => {
      if (Math.hypot(x, y) > 60) this.onClickMagicwandk();
    });
    onWag(this.thing('wand1'), () => this.did('third'));
  }

  /** Shaken out at the third tap. */
  onClickMagicwandk(): void {
    if (this.state !== 0) return;
    this.playBtnSound();
    this.thing('wand1').run(wobble());
    if (++this.count > 2) this.did('third');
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
    ask: '让小胖变身超级英雄！',
    hint: '魔法棒好像卡住了，多点几下。',
    answer: '连点三下魔法棒，点亮鸡蛋，再把“英雄蛋”给小胖吃。',
    praise: '英雄：披风还有大一号的吗？',
  },
  [
    thing('child', [0, 130], 'boy', 300),
    hidden(thing('hero', [0, 130], 'man-superhero', 330)),
    thing('wand1', [-250, -310], 'magic-wand', 140, { click: tap('onClickMagicwandk'), color: 0xaaaaaa }),
    hidden(thing('wand2', [-250, -310], 'magic-wand', 170)),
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
