import { Component } from '../../engine/component.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { app } from '../app.ts';

export class pop_gameWin extends Component {
  override onLoad(): void {
    app.audioPlay({ action: 'playEffect', AudioClip: app.AUDIOBOXJS.shenglijiesuan }, this);
  }

  onButtom(_: TouchEvent, key: string): void {
    this.node.destroy();
    if (key === 'next') app.page.next();
    else app.page.goHome();
  }
}
