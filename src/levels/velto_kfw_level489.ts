import { call, jumpBy, sequence } from '../engine/actions.ts';
import { maybe, node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type DropRule, dropLevel, type Release } from './forms/drop.ts';
import { hidden, tap, thing, YELLOW } from './forms/scene.ts';

const AWAKE: Look = {
  draw: 'layers',
  layers: [
    { look: 'boy', size: [125, 125], at: [-78, 44] },
    { look: 'bed', size: [330, 330] },
  ],
};

/** Nothing wakes him like the door. */
export class velto_kfw_level489 extends DropLevel {
  protected readonly rule: DropRule = {
    drag: ['alarmClock', 'loudspeaker', 'rooster'],
    onto: ['sleeper'],
    answer: null,
  };
  women = node('woman');
  bed = maybe('bed');
  doorSprite = part(Sprite, 'door');
  doorSpriteFrame: Look = 'own/door-open';
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;

  override setUpTouch(item: Node, i: number): void {
    if (item.name !== 'sleeper') super.setUpTouch(item, i);
  }

  protected override released(release: Release): void {
    const { item, i, tap, path, hits, start, end } = release;
    if (i === this.index('handle') && this.opens(tap, start.y - end.y)) {
      this.openDoor();
      return;
    }
    if (tap || hits.length) this.onBtn({ target: item }, 2);
    this.sendHome(i, hits.length ? path : 0, () => this.slideHome(i));
    this.clickMusic();
  }

  protected opens(tap: boolean, down: number): boolean {
    return tap || down > 20;
  }

  knock(): void {
    if (!this.isFinsh) this.openDoor();
  }

  protected openDoor(): void {
    this.clickMusic();
    this.women.active = true;
    this.relook(this.bed, AWAKE);
    this.doorSprite.look = this.doorSpriteFrame;
    this.thing('handle').active = false;
    const startled = this.thing('sleeper').child(0);
    if (startled) startled.active = true;
    this.isFinsh = true;
    for (const wait of [0.2, 0.4]) this.after(wait, () => this.clickMusic());
    this.women.run(
      sequence(
        jumpBy(0.5, 0, 0, 20, 2),
        call(() => this.autoSolve()),
      ),
    );
  }

  protected override right(): void {
    this.tickBy(this.thing('sleeper'));
  }
}

export default dropLevel(
  velto_kfw_level489,
  {
    ask: '小明睡过头了，快叫醒他！',
    hint: '谁进来，他一秒就醒？',
    answer: '把门把手往下一划，妈妈进来了，他立刻就醒。',
    praise: '全世界最准的闹钟，叫“妈”。',
  },
  [
    thing('alarmClock', [-220, -300], 'alarm-clock', 160),
    thing('loudspeaker', [0, -300], 'loudspeaker', 160),
    thing('rooster', [220, -300], 'rooster', 160),
    thing(
      'handle',
      [243, 101],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: YELLOW }, size: [40, 40], at: [18, 0] },
          { look: { draw: 'box', fill: YELLOW, radius: 8 }, size: [64, 22], at: [-8, 0] },
        ],
      },
      [90, 70],
    ),
    {
      name: 'sleeper',
      at: [-150, 50],
      size: [300, 220],
      children: [hidden(thing('startled', [50, 170], 'exclamation-question-mark', 110))],
    },
  ],
  [
    thing('door', [180, 82], 'door', 400, { click: tap('knock') }),
    hidden(thing('woman', [185, 50], 'woman-standing', 290)),
    thing('bed', [-150, 50], 'person-in-bed', 330),
    thing('floor', [0, -95], { draw: 'path', view: [3200, 20], d: 'M10 10H3190', fill: null, line: 6 }, [3200, 20]),
  ],
);
