import { node } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Layer } from '../engine/look/shapes.ts';
import { AutoLevel } from './forms/auto.ts';
import { keypadKeys } from './forms/numbers.ts';
import { CREAM, group, INK, level, tap, text, thing } from './forms/scene.ts';

/** No sum has more digits than there are places for. */
export class velto_kfw_level623 extends AutoLevel {
  labelBox = node();

  private get labels(): Label[] {
    return this.labelBox.gather(Label);
  }

  numBtn(_event: unknown, digit: string): void {
    if (this.isEnd) return;
    this.clickMusic();
    const free = this.labels.find(({ string }) => !string);
    if (free) free.string = digit;
  }

  clearBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.write('');
  }

  sureBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.isFinsh = this.labels.every(({ string }) => string === '9');
    this.onBtn({}, 2);
  }

  private write(digit: string): void {
    for (const label of this.labels) label.string = digit;
  }

  protected override autoSolve(): void {
    this.write('9');
    super.autoSolve();
  }

  protected override right(): void {
    this.clickMusic();
    this.after(0.3, () => this.playRightAction());
  }
  protected override wrong(): void {
    this.playWrongAction(this.node, this.labelBox.position);
  }
}

const box = group(
  'labelBox',
  [-75, -112],
  [-98, 0, 98].map((x, i) =>
    thing(`item${i + 1}`, [x, 0], { draw: 'box', fill: CREAM }, [90, 100], {
      children: [text('digit', [0, 0], '', 70)],
    }),
  ),
  { size: [286, 100] },
);

const mark = (words: string, x: number, y: number): Layer => ({
  look: { draw: 'text', lines: [words], size: 100 },
  size: [120, 120],
  at: [x, y],
});

export default level(
  velto_kfw_level623,
  {
    ask: '这里算出的最大数字是多少？',
    hint: '格子有几个，数数看。',
    answer: '结果只有三个格子，再大就装不下了。输入 999，按“确定”。',
    praise: '工资条要是也这样填就好了。',
  },
  [
    thing(
      'sum',
      [0, 170],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box' }, size: [600, 400] },
          ...[105, -35].flatMap((y) => [-148, -56, 36].map((x) => mark('？', x, y))),
          mark('＋', -236, -35),
          { look: 'abacus', size: [190, 190], at: [190, 40] },
          { look: { draw: 'box', fill: INK, stroke: null, radius: 4 }, size: [520, 10], at: [0, -135] },
        ],
      },
      [600, 400],
      { click: tap('clickMusic') },
    ),
    ...keypadKeys(velto_kfw_level623, box),
  ],
  { tick: { by: 'labelBox', at: [240, 26] } },
);
