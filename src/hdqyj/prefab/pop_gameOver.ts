import { part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gameOver extends Popup {
  text = part(Label);

  override onLoad(): void {
    const { isHungry, collectLevel, losses } = app.page;
    if (isHungry) this.text.string = collectLevel ? '东西还没拿到，先别走！' : '肚子还空着，先吃鸡腿！';
    else if (losses > 1) this.text.string = '卡住了？暂停里有漩涡帮你';
    app.sound('shibaijiesuan');
  }

  protected choose(key: string): void {
    if (key === 'again') app.page.again();
    else app.page.goHome();
  }
}
