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
import { level, tap, text, thing } from './forms/scene.ts';

/** Without the dealer, or without his card, nobody beats her; nor with his card in her hand. */
export class velto_kfw_level548 extends AutoLevel {
  dealer = node();
  king = node();
  girl = node();
  pokerSprite = nodes('card');
  pokerSpriteFrame: Look[] = [];
  isRuning = false;
  protected override readonly crossAt = { x: 0, y: -80 };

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
    this.after(0.5, () => this.onBtn({}, 2));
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
    ask: '翻一张牌跟庄家比大小，\n让小美成为赢家！',
    hint: '庄家要是不在了呢？',
    answer: '把庄家拖出屏幕，没人跟小美比，她就赢了。',
    praise: '不战而屈人之兵。',
  },
  [
    thing('dealer', [-170, 230], 'man-in-tuxedo', 200),
    text('dealerName', [-170, 105], '庄家', 40),
    thing('king', [150, 225], card('K', '#fff'), [190, 260], { scale: 0.78 }),
    ...[-230, 0, 230].map((x, i) => thing(`card${i + 1}`, [x, -110], faces[0], [190, 260], { click: tap('clickBtn') })),
    thing('girl', [-60, -335], 'girl', 130),
    text('girlName', [60, -335], '小美', 40),
  ],
  { bind: { pokerSpriteFrame: faces } },
);
