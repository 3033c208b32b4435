import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameWin extends Popup {
  override onLoad(): void {
    app.audioPlay({ action: 'playEffect', AudioClip: app.AUDIOBOXJS.shenglijiesuan }, this);
  }

  protected choose(key: string): void {
    if (key === 'next') app.page.next();
    else app.page.goHome();
  }
}
