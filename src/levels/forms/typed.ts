// A word is the answer, typed by the player.

import { node, part } from '../../engine/bindings.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { EditBox } from '../../engine/edit-box.ts';
import { bus } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import { CREAM, YELLOW } from '../../engine/look/shapes.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { AutoLevel } from './auto.ts';
import type { Level } from './level.ts';
import { ConfirmLevel } from './options.ts';
import { type Extra, key, type LevelPrefab, level, type Spot, tap, text, type Words } from './scene.ts';

/** An answer in words, judged with OK. */
export abstract class ConfirmTyped extends ConfirmLevel {
  inputNode = part(EditBox, 'editBox');
  inputBgNode = node('inputBg');
  inputString = '';
  protected abstract readonly answers: readonly string[];
  /** Told in every step, while the field is in use and while it isn't. */
  protected readonly inputEvents: readonly [used: string, idle: string] = ['inputShow', 'inputHide'];

  override onLoad(): void {
    this.inputNode.changed = (text) => this.edit(text);
  }

  edit(text: string): void {
    this.inputString = text;
    this.inputNode.string = text;
  }

  protected override tick(): void {
    const { focused, string } = this.inputNode;
    this.inputBgNode.active = !focused && !string;
    bus.emit(this.inputEvents[focused ? 0 : 1]);
  }

  protected right(): boolean {
    return this.answers.includes(this.inputString.trim());
  }
}

/** A typed answer judged with OK; a wrong one empties the field. */
export abstract class TypedLevel extends AutoLevel {
  inputNode = part(EditBox, 'editBox');
  inputBgNode = node('inputBg');
  inputString = '';
  protected override readonly needsFlag = false;
  protected abstract readonly answers: readonly string[];

  override onLoad(): void {
    super.onLoad();
    this.inputNode.changed = (text) => this.edit(text);
  }

  edit(text: string): void {
    this.inputString = text;
    this.inputNode.string = text;
  }

  protected override tick(): void {
    if (this.isEnd) return;
    const { focused, string } = this.inputNode;
    this.inputBgNode.active = !focused && !string;
    bus.emit(focused ? 'inputShow' : 'inputHide');
  }

  sureBtn(): void {
    this.clickMusic();
    const right = this.answers.includes(this.inputString.trim());
    this.onBtn({ target: this.inputNode.node }, right ? this.rightId : 1);
  }

  protected override autoSolve(): void {
    this.edit(this.answers[0]);
    this.sureBtn();
  }

  override init(): void {
    this.edit('');
  }
}

/** The tick leaves what was typed to be read. */
const BESIDE: Spot = [140, -170];

/** A field to type in, and OK. */
export function typedLevel(
  type: ComponentClass<Level>,
  words: Words,
  things: NodeData[],
  extra: Extra = {},
): LevelPrefab {
  const judged = 'sureBtn' in type.prototype;
  const field: NodeData = {
    name: 'editBox',
    at: [-80, -230],
    size: [440, 110],
    look: { draw: 'box', fill: CREAM },
    parts: [use(EditBox, { label: part(Label, 'typed') })],
    children: [
      text('typed', [0, 0], ''),
      { name: 'inputBg', text: { text: '点这里写答案', size: 38, color: '#b39b84' } },
    ],
  };
  const ok = key('okBtn', [240, -230], '确定', tap(judged ? 'sureBtn' : 'onOkBtn'), [170, 110], YELLOW);
  return level(type, words, [...things, field, ok], { tick: judged ? [BESIDE[0], BESIDE[1] + 76] : BESIDE, ...extra });
}
