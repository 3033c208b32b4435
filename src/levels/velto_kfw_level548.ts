import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { leaving } from '../engine/grab.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { isOn } from '../engine/seen.ts';
import { overSides } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';
import { counter } from './forms/places.ts';
import { level, tap, text, thing } from './forms/scene.ts';

/** Without the dealer, or without his card, nobody beats her; nor with his card in her hand. */
export class velto_kfw_level548 extends AutoLevel {
  dealer = node();
  king = node();
  girl = node();
  pokerSprite = nodes('card');
  pokerSpriteFrame: Look[] = [];
  isRuning = false;

  override onLoad(): void {
    super.onLoad();
    for (const one of [this.dealer, this.king]) this.sendOff(one);
  }

  private sendOff(one: Node): void {
    const home = one.position;
    swellWith(one, [one], () => !this.isEnd);
    carry(this, one, {
      step: overSides,
      moved: (finger) => {
        if (!leaving(one, finger)) return false;
        this.autoSolve();
        one.active = false;
        return true;
      },
      lifted: () => {
        if (one === this.king && isOn(one, this.girl)) this.autoSolve();
        if (!this.isFinsh) one.run(moveTo(0.2, home.x, home.y));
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
    praise: '魔术师：这回把我自己变没了。',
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
