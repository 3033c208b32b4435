import { part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameWin extends Popup {
  text = part(Label);

  override onLoad(): void {
    const { collectLevel, missing } = app.page;
    if (collectLevel) this.text.string = `找到了！还差 ${missing} 样`;
    app.sound('shenglijiesuan');
  }

  protected choose(key: string): void {
    if (key === 'next') app.page.next();
    else app.page.goHome();
  }
}
