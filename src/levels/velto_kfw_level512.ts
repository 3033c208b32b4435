import { wobble } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { Sprite } from '../engine/sprite.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { onLift } from './forms/gestures.ts';
import { counter } from './forms/places.ts';
import { group, level, tap, text, thing } from './forms/scene.ts';

const nosed = (length: number): Look => ({
  draw: 'layers',
  layers: [
    { look: 'girl', size: [210, 210] },
    { look: { draw: 'box', fill: '#ed9200', radius: 11, line: 3 }, size: [length, 24], at: [7 - length / 2, -33] },
  ],
});

export class velto_kfw_level512 extends AutoLevel {
  girlSprite = part(Sprite, 'girl');
  girlSpriteFrame = nosed(150);
  /** She has been accused, and says no. */
  private denied = false;

  override onLoad(): void {
    super.onLoad();
    const girl = this.girlSprite.node;
    let start = { x: 0, y: 0 };
    girl.on('touch-start', ({ location }: TouchEvent) => {
      if (this.isEnd) return;
      this.isMoving = true;
      start = location;
    });
    onLift(girl, ({ location }) => {
      if (!this.isMoving) return;
      this.isMoving = false;
      if (start.y - location.y > 10) {
        this.unmask();
        this.playBtnSound();
      } else this.accuse();
    });
  }

  /** After a wrong answer she nearly gives herself away. */
  override init(): void {
    if (this.isFinsh) return;
    this.girlSprite.look = nosed(50);
    this.after(0.7, () => {
      if (!this.isFinsh && !this.denied) this.girlSprite.look = 'girl';
    });
  }

  /** Her nose grows with every lie: the second one is long enough. */
  accuse(): void {
    if (this.isEnd) return;
    if (this.denied && !this.isFinsh) this.unmask();
    if (this.isFinsh) {
      this.onBtn({ target: this.girlSprite.node }, 2);
      return;
    }
    this.denied = true;
    this.girlSprite.look = nosed(50);
    this.girlSprite.node.run(wobble());
    this.say(this.girlSprite.node, '我没说谎！');
    this.playBtnSound();
  }

  /** Pulled down, the truth comes out. */
  private unmask(): void {
    this.girlSprite.look = this.girlSpriteFrame;
    this.girlSprite.node.x = 5;
    this.isFinsh = true;
  }

  override onBtn(event: Answer, id: string | number): void {
    if (!this.isMoving) super.onBtn(event, id);
  }

  protected override autoSolve(): void {
    this.unmask();
    this.onBtn({ target: this.girlSprite.node }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}

const speak = (i: number, y: number, words: string, mine: boolean, rest: Partial<NodeData> = {}): NodeData =>
  group(
    `speak${i}`,
    [0, y],
    [
      thing(
        'pic',
        [mine ? 40 : -40, 0],
        { draw: 'bubble', tail: mine ? 0.9 : 0.1, fill: mine ? '#c8f2b2' : '#fff' },
        [430, 110],
        rest,
      ),
      text('label', [mine ? 40 : -40, 10], words, 38),
    ],
  );

export default level(
  velto_kfw_level512,
  {
    ask: '谁在说谎？',
    hint: '说一次谎，鼻子长一截。',
    answer: '点女孩两下：撒一次谎，鼻子就长一截。',
    praise: '小狗：这锅我不背！',
  },
  [
    speak(1, 330, '作业写完了吗？', false),
    speak(2, 200, '早写完啦！', true, { click: tap('accuse') }),
    speak(3, 70, '借我看看？', false),
    speak(4, -60, '刚被小狗吃了', true, { click: tap('accuse') }),
    thing('item1', [-240, -280], 'boy', 210, { click: tap('onBtn', 1) }),
    group('seat', [200, -280], [thing('girl', [0, 0], 'girl', [300, 210])]),
    counter(-372),
  ],
);
