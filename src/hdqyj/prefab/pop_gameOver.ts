import { Component } from '../../engine/component.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { app } from '../app.ts';

export class pop_gameOver extends Component {
  override onLoad(): void {
    app.audioPlay({ action: 'playEffect', AudioClip: app.AUDIOBOXJS.shibaijiesuan }, this);
  }

  onButtom(_: TouchEvent, key: string): void {
    this.node.destroy();
    if (key === 'again') app.page.again();
    else app.page.goHome();
  }
}
