import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { leaving } from '../engine/grab.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { overSides } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';
import { counter } from './forms/places.ts';
import { level, tap, text, thing } from './forms/scene.ts';

/** Whoever has the king wins: with the dealer or his card away nobody beats her, nor where they change places. */
export class velto_kfw_level548 extends AutoLevel {
  dealer = node();
  king = node();
  girl = node();
  dealerName = node();
  girlName = node();
  pokerSprite = nodes('card');
  pokerSpriteFrame: Look[] = [];
  isRuning = false;

  override onLoad(): void {
    super.onLoad();
    const { dealer, king, girl, dealerName, girlName } = this;
    const names = [dealerName, girlName];
    const people = [dealer, girl, ...names];
    this.loosen(dealer, people, '想请我下台？用点力！');
    this.loosen(girl, people, '坐哪儿才能赢？');
    this.loosen(king, [king], '我的王牌，别动！');
    for (const name of names) this.loosen(name, names);
  }

  /** It can be carried away, or to the other side: then these change sides. */
  private loosen(one: Node, along: Node[], words?: string): void {
    const homes = along.map(({ position }) => position);
    const home = one.position;
    swellWith(one, [one], () => !this.isEnd);
    carry(this, one, {
      step: overSides,
      moved: (finger) => {
        if ((one !== this.dealer && one !== this.king) || !leaving(one, finger)) return false;
        this.autoSolve();
        one.active = false;
        return true;
      },
      lifted: (tap) => {
        if (this.isFinsh) return;
        if (one.x * home.x < 0) {
          along.forEach((each, i) => {
            each.run(moveTo(0.3, -homes[i].x, homes[i].y));
          });
          this.autoSolve();
          return;
        }
        one.run(moveTo(0.2, home.x, home.y));
        if (!tap && words) this.after(0.25, () => this.say(one === this.king ? this.dealer : one, words));
      },
    });
  }

  /** Whichever card is turned, the dealer's is higher. */
  clickBtn({ target }: { target: Node }): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.show(target, this.pokerSprite.indexOf(target) + 1);
    this.clickMusic();
    this.after(0.5, () => this.onBtn({ target }, 2));
  }

  private show(card: Node, face: number): void {
    this.relook(card, this.pokerSpriteFrame[face]);
  }

  override init(): void {
    for (const card of this.pokerSprite) this.show(card, 0);
    this.isRuning = false;
  }
}

const card = (face: string, fill: string): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 18 }, size: [190, 260] },
    { look: { draw: 'text', lines: [face], size: 120 }, size: [190, 260] },
  ],
});
const faces = [card('?', '#9bdcff'), card('2', '#fff'), card('3', '#fff'), card('4', '#fff')];

export default level(
  velto_kfw_level548,
  {
    ask: '翻一张牌跟魔术师比大小，\n让小美成为赢家！',
    hint: '魔术师要是不在了呢？',
    answer: '把魔术师拖出屏幕，没人跟小美比，她就赢了。',
    praise: '魔术师：千算万算，没算到这一手。',
  },
  [
    counter(131, '#9fc9a5'),
    thing('dealer', [-210, 232], 'man-in-tuxedo', 210),
    text('dealerName', [-210, 100], '魔术师', 40),
    thing('king', [-210, -38], card('K', '#fff'), [190, 260], { scale: 0.78 }),
    ...[-230, 0, 230].map((x, i) => thing(`card${i + 1}`, [x, -290], faces[0], [190, 260], { click: tap('clickBtn') })),
    thing('girl', [210, 220], 'girl', 190),
    text('girlName', [210, 100], '小美', 40),
  ],
  { bind: { pokerSpriteFrame: faces } },
);
