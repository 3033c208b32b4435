import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameOver extends Popup {
  override onLoad(): void {
    app.sound('shibaijiesuan');
  }

  protected choose(key: string): void {
    if (key === 'again') app.page.again();
    else app.page.goHome();
  }
}
