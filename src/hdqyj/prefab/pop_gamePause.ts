import { Component } from '../../engine/component.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { app } from '../app.ts';
import { GameFun } from '../GameFun.ts';

/** The level goes on behind it, unless it stops itself. */
export class pop_gamePause extends Component {
  override onLoad(): void {
    app.passJs?.gameState?.(2);
  }

  onButtom(_: TouchEvent, key: string): void {
    if (key === 'continue') app.passJs?.gameState?.(1);
    else if (app.data.isBusy) {
      GameFun.stopOnTips();
      return;
    }
    this.node.destroy();
    if (key === 'again') app.page.again();
    if (key === 'home') app.page.goHome();
  }
}
