import { call, moveByY, sequence, wobble } from '../engine/actions.ts';
import type { Shape } from '../engine/look/shapes.ts';
import { hopTwice } from './forms/animations.ts';
import { person } from './forms/people.ts';
import { group, hidden, level, since, tap, thing } from './forms/scene.ts';
import { room, windowAt } from './forms/scenery.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level837 extends StepLevel {
  protected override readonly drags = ['wand1', 'book', 'drumstick', 'egg'];
  protected readonly steps = [
    own('third', { show: 'wand2', sound: null, after: () => this.slip() }),
    drop('wand2', 'egg', { show: 'egg1' }),
    drop('egg1', 'child', { show: 'hero', sound: 'velto_kfw_jump', after: () => this.cheer() }),
  ];
  count = 0;

  onClickMagicwandk(): void {
    if (this.state) return;
    this.playBtnSound();
    this.thing('wand1').run(wobble());
    if (++this.count > 2) this.did('third');
  }

  /** A wand slips out of the wand. */
  private slip(): void {
    const wand = this.thing('wand2');
    const { x, y } = this.thing('wand1');
    wand.position = { x, y };
    this.posList.set('wand2', { x, y: y - 50 });
    wand.run(
      sequence(
        moveByY(0.2, -50),
        call(() => {
          this.thing('wand1').active = false;
          this.thing('spark').active = true;
        }),
      ),
    );
  }

  private cheer(): void {
    this.thing('hero').run(hopTwice());
    this.after(0.9, () => this.playRightAction());
  }
}

/** Two halves of an egg. */
const SHELLS: Shape = {
  draw: 'path',
  view: [170, 90],
  d: 'M4 34L18 46L30 32L44 46L58 34L72 44Q70 84 38 86Q6 84 4 34ZM96 30L112 46L124 30L138 44L152 28L166 36Q168 76 138 82Q100 84 96 30Z',
  fill: '#f3ad61',
};

export default level(
  velto_kfw_level837,
  {
    ask: '让小胖变身超级英雄！',
    hint: '魔法棒好像卡住了，多点几下。',
    answer: '连点三下魔法棒，里面掉出一根新的；拖到鸡蛋上，再把带星星的蛋给小胖吃。',
    praise: '英雄：先救世界，再写作业。',
  },
  [
    room(-70, { wall: '#fdf0dc' }),
    windowAt([-240, 200], 200, 210),
    hidden({ ...person('hero', [0, 90], 'man-superhero', 400), scale: [1.2, 1] }),
    { ...person('child', [0, 90], 'boy', 400), scale: [1.25, 1] },
    thing('wand1', [-250, -280], 'magic-wand', 140, { click: tap('onClickMagicwandk'), color: 0xaaaaaa }),
    hidden(
      thing('wand2', [-250, -310], 'magic-wand', 150, {
        children: [hidden(thing('spark', [45, 45], 'sparkles', 80))],
      }),
    ),
    thing('egg', [-70, -310], 'egg', 130),
    hidden(
      group('egg1', [-70, -310], [thing('shell', [0, 0], 'egg', 150), thing('star', [0, -10], 'star', 70)], {
        size: [150, 150],
      }),
    ),
    since(thing('shells', [-70, -325], SHELLS, [170, 90])),
    thing('drumstick', [100, -310], 'poultry-leg', 130),
    thing('book', [260, -310], 'blue-book', 130, { click: tap('onBtn', 1) }),
  ],
  { tick: [240, 150] },
);
