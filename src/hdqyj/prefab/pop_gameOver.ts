import { part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameOver extends Popup {
  text = part(Label);

  override onLoad(): void {
    const { text } = this;
    const { lossWords, losses } = app.page;
    if (lossWords) text.string = lossWords;
    if (losses > 1) text.string += '\n卡住了？暂停里有漩涡帮你';
    app.sound('shibaijiesuan');
  }

  protected choose(key: string): void {
    if (key === 'again') app.page.again();
    else app.page.goHome();
  }
}
