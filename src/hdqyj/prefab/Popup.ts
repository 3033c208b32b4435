import { Component } from '../../engine/component.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { app } from '../app.ts';
import { GameFun } from '../GameFun.ts';

/** A sheet over the sea; its buttons are told apart by their keys. */
export abstract class Popup extends Component {
  onButtom(_: TouchEvent, key: string): void {
    app.page.click();
    if (this.refuses(key)) {
      GameFun.stopOnTips();
      return;
    }
    this.node.destroy();
    this.choose(key);
  }

  protected refuses(_key: string): boolean {
    return false;
  }

  protected abstract choose(key: string): void;
}
