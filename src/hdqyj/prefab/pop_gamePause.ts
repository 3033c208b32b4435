import { app } from '../app.ts';
import { Popup } from './Popup.ts';

export class pop_gamePause extends Popup {
  override onLoad(): void {
    app.passJs?.gameState?.(2);
  }

  protected override refuses(key: string): boolean {
    return key !== 'continue' && app.data.BannedClick;
  }

  protected choose(key: string): void {
    if (key === 'continue') app.passJs?.gameState?.(1);
    else if (key === 'again') app.page.again();
    else if (key === 'xuanwo') app.page.xuanwoJump();
    else if (key === 'zhadan') app.page.bombJump();
    else app.page.goHome();
  }
}
