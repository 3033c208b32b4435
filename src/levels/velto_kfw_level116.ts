import { node } from '../engine/bindings.ts';
import { Rect } from '../engine/geometry.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { DragLevel } from './forms/drag.ts';
import { BLUE, draggable, hidden, key, level, tap, thing, word } from './forms/scene.ts';

/** Where Cupid's arrow points at the words that mean the player. */
const WINDOW = new Rect(-335, 320, 155, 365);

export class velto_kfw_level116 extends DragLevel {
  angelNode = node();
  youNode = node();
  protected override readonly period = 0;

  protected right(): boolean {
    return WINDOW.has(this.angelNode);
  }

  override showRedCircle(): void {
    if (this.redCircleNode) this.redCircleNode.position = this.youNode.position;
    super.showRedCircle();
  }

  onLeftBtn(): void {
    this.nudge(-5);
  }
  onRightBtn(): void {
    this.nudge(5);
  }

  private nudge(by: number): void {
    if (!this.only1) return;
    this.playBtnSound();
    const { angelNode } = this;
    if (angelNode.x * Math.sign(by) <= common.screenWidth / 2) angelNode.x += by;
  }
}

const person = (name: string, x: number, look: string) => thing(name, [x, -150], look, 175);

export default level(
  velto_kfw_level116,
  {
    ask: [word('you', '正在看这一行字的聪明人'), '脱单吧！'],
    hint: '聪明人在哪儿？在看这行字。',
    answer: '把丘比特拖到题目底下，让箭头对准“正在看这一行字的聪明人”。',
    praise: '中箭了！记得请我喝喜酒。',
  },
  [
    person('boy', -230, 'man-light'),
    person('girl', 0, 'woman-light'),
    person('dog', 230, 'dog-face'),
    thing(
      'angel',
      [0, 90],
      {
        draw: 'layers',
        layers: [
          { look: 'baby-angel-light', size: [150, 150], at: [0, -52] },
          { look: 'bow-and-arrow', size: [112, 112], at: [0, 70], rotation: -45 },
        ],
      },
      [170, 250],
      { ...draggable, anchor: [0.5, 0.6] },
    ),
    key('leftBtn', [-110, -330], '←', tap('onLeftBtn'), [150, 100], BLUE),
    key('rightBtn', [110, -330], '→', tap('onRightBtn'), [150, 100], BLUE),
    hidden(thing('redCircle', [0, 0], { draw: 'ring' }, [520, 90], { opacity: 0 })),
  ],
);
