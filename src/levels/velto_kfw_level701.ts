import { call, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import { AutoLevel } from './forms/auto.ts';
import { comeApart } from './forms/fingers.ts';
import { onStroke } from './forms/gestures.ts';
import { BLUE, group, hidden, level, rows, thing } from './forms/scene.ts';

/** Four pairs and a card without a twin: it is cut into one. */
export class velto_kfw_level701 extends AutoLevel {
  cards = nodes('card');
  halves = node();
  picSpriteFrame: Look[] = [];
  protected override readonly pause = 1.5;
  private readonly nowArrar = [1, 2, 3, 4, 5, 1, 2, 4, 3];
  private turned: boolean[] = [];
  private first: number | null = null;
  private left = 9;
  protected override readonly tickAt = { x: 25, y: -250 };

  override onLoad(): void {
    super.onLoad();
    this.cards.forEach((card, i) => {
      onStroke(card, ({ x, y }) => this.touch(i, Math.max(Math.abs(x), Math.abs(y)) > 40));
    });
    this.turned = this.cards.map(() => false);
  }

  private show(i: number, face: number): void {
    this.relook(this.cards[i], this.picSpriteFrame[face]);
  }
  private later(seconds: number, what: () => void): void {
    this.after(seconds, () => {
      if (!this.isEnd) what();
    });
  }

  private touch(i: number, swiped: boolean): void {
    if (this.isEnd || this.turned[i]) return;
    this.clickMusic();
    if (i === 4 && swiped) this.split();
    else if (this.left > 1) this.turn(i);
    else this.say(this.cards[i], '我的另一半呢？');
  }

  private turn(i: number): void {
    this.turned[i] = true;
    this.flip(i, this.nowArrar[i]);
    const other = this.first;
    this.first = other === null ? i : null;
    if (other === null) return;
    if (this.nowArrar[other] === this.nowArrar[i]) {
      this.later(0.5, () => this.take([other, i]));
      return;
    }
    this.later(0.5, () => {
      this.crossOut(this.wrongNode, { on: this.cards[other], silent: true });
      this.onBtn({ target: this.cards[i] }, 1);
    });
    this.later(1, () => {
      for (const one of [other, i]) {
        this.turned[one] = false;
        this.flip(one, 0);
      }
    });
  }

  private flip(i: number, face: number): void {
    this.cards[i].run(
      sequence(
        scaleTo(0.2, 0, 1),
        call(() => this.show(i, face)),
        scaleTo(0.2, 1, 1),
      ),
    );
  }

  private take(gone: number[]): void {
    this.clickMusic();
    for (const i of gone) this.cards[i].active = false;
    this.left -= gone.length;
    if (this.left === 1 && this.cards[4].active) this.show(4, 5);
    if (this.left === 0) this.autoSolve();
  }

  private split(): void {
    this.turned[4] = true;
    const halves = this.node.addChild(clone(this.halves));
    comeApart(this.cards[4], halves, 40, () => halves.destroy());
    this.later(0.7, () => this.take([4]));
  }
}

const SIZE = [170, 200] as const;
const card = (fill: string, look: Look, size: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 16 }, size: SIZE },
    { look, size: [size, size] },
  ],
});
const faces = [
  card(BLUE, 'star', 80),
  ...['red-apple', 'grapes', 'watermelon', 'banana', 'pear'].map((look) => card('#fff', look, 120)),
];

/** The frame of a half cuts off the rest of its card. */
const half = (name: string, side: number) =>
  thing(
    name,
    [side * 42, 0],
    { draw: 'layers', layers: [{ look: faces[5] as Shape, size: SIZE, at: [-side * 42, 0] }] },
    [85, 200],
  );

export default level(
  velto_kfw_level701,
  {
    ask: '把九张卡片全部配成对！',
    hint: '落单的那张，给它变个伴。',
    answer: '先配好四对，再在中间那张牌上划一刀，一分为二。',
    praise: '落单的一刀变两张，刀工了得。',
  },
  [
    ...rows(9, 3, [200, 225], -10).map((at, i) => thing(`card${i + 1}`, at, faces[0], SIZE)),
    hidden(group('halves', [0, -10], [half('half2', 1), half('half1', -1)])),
  ],
  { bind: { picSpriteFrame: faces } },
);
