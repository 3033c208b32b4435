import { part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameOver extends Popup {
  text = part(Label);

  override onLoad(): void {
    if (app.page.losses > 1) this.text.string = '卡住了？暂停里有漩涡帮你';
    app.sound('shibaijiesuan');
  }

  protected choose(key: string): void {
    if (key === 'again') app.page.again();
    else app.page.goHome();
  }
}
