import { Component } from './component.ts';
import type { Label } from './label.ts';
import type { Node } from './node.ts';

/** Lays a real input field over an edit box, so that every keyboard and way of writing works. */
export interface Keyboard {
  attach(box: EditBox): void;
  detach(box: EditBox): void;
}

export const typing: { keyboard: Keyboard } = { keyboard: { attach() {}, detach() {} } };

/** A field for text; its label shows what stands in it. */
export class EditBox extends Component {
  label!: Label;
  /** Says what is to be written, while nothing is. */
  hint: Node | null = null;
  maxLength = 20;
  focused = false;
  /** Hears each change made by the player, never one made by code. */
  changed: ((text: string) => void) | null = null;

  get string(): string {
    return this.label.string;
  }
  set string(text: string) {
    this.label.string = text;
  }

  override onEnable(): void {
    typing.keyboard.attach(this);
  }
  override onDisable(): void {
    typing.keyboard.detach(this);
  }

  override update(): void {
    if (this.hint) this.hint.active = !this.focused && !this.string;
  }

  /** What the player has typed. */
  type(text: string): void {
    this.string = [...text].slice(0, this.maxLength).join('');
    this.changed?.(this.string);
  }
}
