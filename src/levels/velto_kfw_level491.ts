import { node } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { clone } from '../engine/clone.ts';
import { Label } from '../engine/label.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { levelNumber } from './forms/host.ts';
import { floor, wall } from './forms/places.ts';
import { CREAM, group, hidden, level, since, tap, text, thing, YELLOW } from './forms/scene.ts';
import { FAR, panel, scenery } from './forms/scenery.ts';

/** The last number of the order is the number of the level, up in the title. */
export class velto_kfw_level491 extends AutoLevel {
  item8 = node('item8');
  numNode = node('num');
  numBox = node('numBox');
  countNum = 0;

  /** The title settles after the level has loaded. */
  protected override tick(): void {
    const number = levelNumber(this.node);
    if (number) this.item8.position = number;
  }

  override onBtn({ target }: Answer, data: string | number): void {
    if (this.isEnd) return;
    if (!sameData(data, this.countNum + 1)) {
      this.refuse(target);
      return;
    }
    this.createNum(target);
    this.countNum++;
    this.clickMusic();
    if (this.countNum === 8) this.accept(target);
  }

  createNum(tapped: Node = this.item8): void {
    const badge = this.numBox.addChild(clone(this.numNode));
    badge.position = { x: tapped.x, y: tapped.y - 62 };
    badge.active = true;
    const label = badge.seek('turn')?.get(Label);
    if (label) label.string = String(this.countNum + 1);
  }

  override init(): void {
    for (const badge of [...this.numBox.children]) badge.destroy();
    this.countNum = 0;
  }
}

const numbers = [
  [1, 1, -180, -230],
  [2, 4, 78, -350],
  [6, 2, 258, 80],
  [8, 3, -150, 100],
  [20, 5, 8, 10],
  [17, 6, 240, -270],
  [60, 7, 3, 240],
] as const;
const number = (words: string, size: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: CREAM }, size: [size, size] },
    { look: { draw: 'text', lines: [words], size: 52 }, size: [size, size] },
  ],
});

export default level(
  velto_kfw_level491,
  {
    ask: '按照顺序点击：\n1,6,8,2,20,17,60,300',
    hint: '300 在哪儿？抬头看看。',
    answer: '按顺序点，最后的 300 是关卡号，就在屏幕最上面。',
    praise: '第 300 关，就这么被你点名了。',
  },
  [
    wall(-480, '#d5dee6'),
    floor(-480, '#b9c5cf'),
    scenery(
      panel('lift', [0, -62], [716, 790], '#f2f6f9', 40),
      thing(
        'ways',
        [-245, 245],
        { draw: 'path', view: [70, 130], d: 'M35 4L66 54H4ZM35 126L4 76H66Z', fill: '#ffd9a8', stroke: FAR, line: 4 },
        [70, 130],
      ),
    ),
    ...numbers.map(([value, turn, x, y], i) =>
      thing(`item${i + 1}`, [x, y], number(String(value), 116), 116, { click: tap('onBtn', turn) }),
    ),
    {
      name: 'item8',
      at: [0, 620],
      size: [130, 80],
      click: tap('onBtn', 8),
      children: [since(thing('round', [0, 0], { draw: 'ring' }, [170, 90]))],
    },
    group('numBox', [0, 0], []),
    hidden({
      name: 'num',
      size: [52, 52],
      look: { draw: 'circle', fill: YELLOW },
      children: [text('turn', [0, 0], '1', 34)],
    }),
  ],
  { tick: [58, -172, 150] },
);
