import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { ConfirmLevel } from './forms/options.ts';
import { CREAM, cross, GREEN, key, level, rows, tap, text, thing } from './forms/scene.ts';

/** Two that are the same add up to a word of three letters. */
export class velto_kfw_level223 extends ConfirmLevel {
  countLabel = [1, 2, 3].map((i) => part(Label, `slot${i}/letter`));
  /** The next slot. */
  textIndex = 0;

  onNumBtn(_event: unknown, letter: string): void {
    if (!this.free || this.textIndex > 2) return;
    this.playBtnSound();
    this.countLabel[this.textIndex++].string = letter;
  }
  onClearBtn(): void {
    if (!this.free) return;
    this.playBtnSound();
    this.textIndex = 0;
    for (const slot of this.countLabel) slot.string = '';
  }

  protected right(): boolean {
    return this.countLabel.map((slot) => slot.string).join('') === 'GAY';
  }

  playwrongAction(): void {
    if (this.wrongNode1) this.crossOut(this.wrongNode1, { after: () => this.init() });
  }
}

const LETTERS = [...'BCGOYASN'];

export default level(
  velto_kfw_level223,
  {
    ask: '男生加男生，等于什么？\n（三个字母）',
    hint: '在一起，就很快乐。',
    answer: '依次点 G、A、Y，再按“确定”。这个词最早的意思是“快乐”。',
    praise: '和喜欢的人在一起，怎么加都对。',
  },
  [
    thing('boy1', [-210, 260], 'man-light', 220, { click: tap('playwrongAction') }),
    text('plus', [0, 255], '+', 130),
    thing('boy2', [210, 260], 'man-medium', 220, { click: tap('playwrongAction') }),
    text('equals', [-250, 50], '=', 110),
    ...[1, 2, 3].map((i) =>
      thing(`slot${i}`, [i * 150 - 260, 50], { draw: 'box', fill: CREAM }, [130, 130], {
        children: [text('letter', [0, 0], '', 90)],
      }),
    ),
    ...rows(8, 4, [150, 116], -160).map((at, i) =>
      key(`numBtn${i + 1}`, at, LETTERS[i], tap('onNumBtn', LETTERS[i]), [136, 102]),
    ),
    key('clearBtn', [-130, -345], '清除', tap('onClearBtn'), [220, 96]),
    key('okBtn', [130, -345], '确定', tap('onOkBtn'), [220, 96], GREEN),
    cross('wrong1', [0, 260]),
  ],
  { tick: [310, 60, 120] },
);
