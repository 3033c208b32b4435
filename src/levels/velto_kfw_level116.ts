import { node } from '../engine/bindings.ts';
import { Rect } from '../engine/geometry.ts';
import { screen } from '../engine/screen.ts';
import { nearest } from '../engine/seen.ts';
import { DragLevel } from './forms/drag.ts';
import { onLift } from './forms/gestures.ts';
import { BLUE, draggable, group, hidden, key, level, tap, thing, word } from './forms/scene.ts';
import { person } from './sets/people.ts';

/** Where Cupid's arrow points at the words that mean the player. */
const WINDOW = new Rect(-335, 210, 155, 450);

export class velto_kfw_level116 extends DragLevel {
  angelNode = node();
  youNode = node();
  private readonly others = [node('boy'), node('girl'), node('dog')];
  protected override readonly period = 0;

  override onLoad(): void {
    super.onLoad();
    onLift(this.angelNode, () => {
      const other = this.right() ? undefined : nearest(this.angelNode, this.others);
      if (this.free && other) this.crossOut(this.wrongNode, { on: other });
    });
  }

  protected right(): boolean {
    return WINDOW.has(this.angelNode);
  }

  override showRedCircle(): void {
    if (this.redCircleNode) this.redCircleNode.position = this.youNode.position;
    super.showRedCircle();
  }

  onLeftBtn(): void {
    this.nudge(-25);
  }
  onRightBtn(): void {
    this.nudge(25);
  }

  private nudge(by: number): void {
    if (!this.only1) return;
    this.playBtnSound();
    const { angelNode } = this;
    if (angelNode.x * Math.sign(by) <= screen.width / 2) angelNode.x += by;
  }
}

export default level(
  velto_kfw_level116,
  {
    ask: [word('you', '正在看这一行字的聪明人'), '脱单吧！'],
    hint: '聪明人在哪儿？在看这行字。',
    answer: '把丘比特拖到题目底下，让箭头对准“正在看这一行字的聪明人”。',
    praise: '中箭了！记得请我喝喜酒。',
  },
  [
    person('boy', [-230, -150], 'man-light', 200, { skin: '#f7dece' }),
    person('girl', [0, -150], 'woman-light', 200, { shirt: '#e8728f', skin: '#f7dece' }),
    thing('dog', [230, -170], 'dog', 160),
    group(
      'angel',
      [0, 130],
      [
        person('cupid', [0, -70], 'baby-angel-light', 170, {
          shirt: '#fff',
          skin: '#f7dece',
          trousers: '#f7dece',
          hands: [
            [-20, 38],
            [20, 38],
          ],
        }),
        thing('bow', [0, 60], 'bow-and-arrow', 112, { rotation: -45 }),
      ],
      { ...draggable, size: [170, 250], anchor: [0.5, 0.6] },
    ),
    key('leftBtn', [-110, -330], '←', tap('onLeftBtn'), [150, 100], BLUE),
    key('rightBtn', [110, -330], '→', tap('onRightBtn'), [150, 100], BLUE),
    hidden(thing('redCircle', [0, 0], { draw: 'ring' }, [490, 90], { opacity: 0 })),
  ],
);
