import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { dropLevel, VainLevel } from './forms/drop.ts';
import { onStroke } from './forms/gestures.ts';
import { tap, thing } from './forms/scene.ts';

/** She won't date a dog. Three taps, and the mask comes off. */
export class velto_kfw_level477 extends VainLevel {
  protected readonly rule = { drag: ['bouquet', 'ring', 'moneyBag'], onto: ['girl'], answer: null };
  dogSprite = part(Sprite, 'dog');
  dogSpriteFrame: Look = 'man-red-hair';
  clickNum = 0;
  protected override readonly rightId = 2;
  protected override readonly needsFlag = true;

  override onLoad(): void {
    super.onLoad();
    // Pulled off, it is off too.
    onStroke(this.dogSprite.node, ({ x, y }) => {
      if (!this.isEnd && Math.hypot(x, y) > 120) this.autoSolve();
    });
  }

  clickBtn(): void {
    this.clickMusic();
    if (!this.isEnd && ++this.clickNum === 3) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.dogSprite.look = this.dogSpriteFrame;
    this.isFinsh = true;
    this.onBtn({ target: this.dogSprite.node }, 2);
  }
  protected override right(target: Node = this.node): void {
    this.tickBy(target, 25, -150);
  }
}

export default dropLevel(
  velto_kfw_level477,
  {
    ask: '帮助他们相亲成功。',
    hint: '姑娘不想和“单身狗”相亲。',
    answer: '送什么都没用。点三下那只“单身狗”，把狗头套摘了。',
    praise: '脱单第一步：先把头套摘了。',
  },
  [
    thing('bouquet', [-230, -325], 'bouquet', 160),
    thing('ring', [0, -320], 'ring', 150),
    thing('moneyBag', [230, -325], 'money-bag', 160),
    thing('girl', [180, 70], 'woman-blonde-hair', 270),
  ],
  [
    thing('dog', [-180, 70], 'dog-face', 270, { click: tap('clickBtn') }),
    thing('table', [0, -130], { draw: 'box', fill: '#d9a066', radius: 14 }, [620, 50]),
    ...[-250, 250].map((x, i) => thing(`leg${i}`, [x, -190], { draw: 'box', fill: '#b07a45', radius: 4 }, [28, 80])),
    thing('tea', [0, -70], 'hot-beverage', 80),
  ],
);
