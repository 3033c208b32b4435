// A number is the answer, from a counter or a keypad.

import { part } from '../../engine/bindings.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { BLUE, CREAM, GREEN } from '../../engine/look/shapes.ts';
import type { Node } from '../../engine/node.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { AutoLevel } from './auto.ts';
import type { Level, Place } from './level.ts';
import { ConfirmLevel } from './options.ts';
import { type Extra, key, type LevelPrefab, level, type Spot, tap, text, type Words } from './scene.ts';
import { TouchLevel } from './touch.ts';

const LARGEST = 100_000_000;

/** The number after one more digit: a leading 0 is replaced, and very long numbers take no more. */
function withDigit(text: string, digit: string): string {
  const number = Number.parseInt(text, 10) || 0;
  if (number > LARGEST) return text;
  return number > 0 ? `${number}${digit}` : digit;
}

export const numberIn = (label: Label): number => Number(label.string) || 0;

/** A counter or a keypad, judged by OK. The label's text is the number. */
export abstract class ConfirmNumber extends ConfirmLevel {
  countLabel = part(Label, 'count');
  protected abstract readonly answer: number | string;
  protected readonly max: number = Number.POSITIVE_INFINITY;

  private write(text: string): void {
    if (!this.free) return;
    this.playBtnSound();
    this.countLabel.string = text;
  }
  protected change(to: (count: number) => number): void {
    this.write(String(Math.min(this.max, Math.max(0, to(numberIn(this.countLabel))))));
  }

  onAddBtn(): void {
    this.change((count) => count + 1);
  }
  onMinusBtn(): void {
    this.change((count) => count - 1);
  }
  onClearBtn(): void {
    this.write('0');
  }
  onNumBtn(_event: unknown, digit: string): void {
    this.write(withDigit(this.countLabel.string, digit));
  }

  protected right(): boolean {
    return this.countLabel.string === String(this.answer);
  }
}

/** A tap on its picture is wrong too, but the keys go on. */
export abstract class PictureCounter extends ConfirmNumber {
  playWrongAction(): void {
    if (this.only1 && this.wrongNode1) this.crossOut(this.wrongNode1, { after: () => this.init() });
  }
}

/** Counter or keypad of a level that listens to the fingers itself: a wrong OK holds nothing up. */
export abstract class TouchNumber extends TouchLevel {
  countLabel = part(Label, 'count');
  protected abstract readonly answer: number;

  private change(to: (count: number) => number | string): void {
    if (!this.only1) return;
    this.playBtnSound();
    this.countLabel.string = String(to(numberIn(this.countLabel)));
  }

  onAddBtn(): void {
    this.change((count) => count + 1);
  }
  onMinusBtn(): void {
    this.change((count) => Math.max(0, count - 1));
  }
  onClearBtn(): void {
    this.change(() => 0);
  }
  onNumBtn(_event: unknown, digit: string): void {
    this.change((count) => withDigit(String(count), digit));
  }

  onOkBtn(): void {
    if (!this.only1) return;
    if (this.countLabel.string === String(this.answer)) this.playRightAction();
    else this.onBtn(this.node);
  }

  protected override crossAt(): Place {
    return {};
  }
}

/** A counter or keypad among things that are dragged: the tick stands beside the number. */
export abstract class NumberLevel extends AutoLevel {
  resultLabel = part(Label, 'result');
  protected abstract readonly answer: number;

  protected get box(): Node {
    return this.resultLabel.node.parent as Node;
  }

  protected write(value: number | string): void {
    this.resultLabel.string = String(value);
  }

  /** Plus ("1"), minus ("-1") and clear ("0"). */
  touchBtn(_event: unknown, data: string): void {
    if (this.isEnd) return;
    this.clickMusic();
    const step = Number(data);
    this.write(step ? Math.max(0, numberIn(this.resultLabel) + step) : 0);
  }
  numBtn(_event: unknown, digit: string): void {
    this.clickMusic();
    if (!this.isEnd) this.write(withDigit(this.resultLabel.string, digit));
  }
  clearBtn(): void {
    this.clickMusic();
    if (!this.isEnd) this.write('');
  }

  sureBtn(): void {
    this.clickMusic();
    this.isFinsh = this.resultLabel.string === String(this.answer);
    this.onBtn({ target: this.box }, this.isFinsh ? this.rightId : 1);
  }

  protected override autoSolve(): void {
    this.write(this.answer);
    this.isFinsh = true;
    this.onBtn({ target: this.box }, this.rightId);
  }

  /** What the answer shows before the tick. */
  protected closing(done: () => void): void {
    done();
  }

  protected override right(): void {
    this.closing(() => this.playRightAction());
  }
}

/** A count with minus, plus, clear and OK. */
export function counterKeys(type: ComponentClass<Level>): NodeData[] {
  const judged = 'touchBtn' in type.prototype;
  const press = judged
    ? { minus: tap('touchBtn', -1), add: tap('touchBtn', 1), clear: tap('touchBtn', 0), ok: tap('sureBtn') }
    : { minus: tap('onMinusBtn'), add: tap('onAddBtn'), clear: tap('onClearBtn'), ok: tap('onOkBtn') };
  return [
    numberBox(judged ? 'result' : 'count', [0, PANEL_Y], [170, 110]),
    key('minusBtn', [-170, PANEL_Y], '－', press.minus, [110, 110], BLUE),
    key('addBtn', [170, PANEL_Y], '＋', press.add, [110, 110], BLUE),
    key('clearBtn', [-120, PANEL_Y - 125], '清零', press.clear, [200, 96]),
    key('okBtn', [120, PANEL_Y - 125], '确定', press.ok, [200, 96], GREEN),
  ];
}

/** A picture with a counter below it. */
export const counterLevel = (
  type: ComponentClass<Level>,
  words: Words,
  things: NodeData[],
  extra: Extra = {},
): LevelPrefab =>
  level(type, words, [...things, ...counterKeys(type)], {
    tick: 'touchBtn' in type.prototype ? [125, PANEL_Y + 16] : [110, PANEL_Y + 50],
    ...extra,
  });

/** Ten digits, clear and OK around a number, or around another `box`. */
export function keypadKeys(type: ComponentClass<Level>, box?: NodeData): NodeData[] {
  const judged = 'numBtn' in type.prototype;
  const [digit, clear, ok] = judged ? ['numBtn', 'clearBtn', 'sureBtn'] : ['onNumBtn', 'onClearBtn', 'onOkBtn'];
  const digits = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map((n, i) =>
    key(`numBtn${n}`, [-268 + (i % 5) * 134, -225 - Math.floor(i / 5) * 108], String(n), tap(digit, n), [122, 98]),
  );
  return [
    box ?? numberBox(judged ? 'result' : 'count', [-100, -112], [320, 100]),
    ...digits,
    key('clearBtn', [134, -112], '清除', tap(clear), [122, 98]),
    key('okBtn', [268, -112], '确定', tap(ok), [122, 98], GREEN),
  ];
}

/** A picture with a keypad below it. */
export const keypadLevel = (
  type: ComponentClass<Level>,
  words: Words,
  things: NodeData[],
  extra: Extra = {},
): LevelPrefab =>
  level(type, words, [...things, ...keypadKeys(type)], {
    tick: 'touchBtn' in type.prototype ? [75, -96] : [60, -65],
    ...extra,
  });

/** Shows a number. */
export const numberBox = (label: string, at: Spot, size: Spot): NodeData => ({
  name: 'countBox',
  at,
  size,
  look: { draw: 'box', fill: CREAM },
  children: [text(label, [0, 0], '0', 64)],
});

const PANEL_Y = -260;
