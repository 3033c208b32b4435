import { app } from '../app.ts';
import { Popup } from './Popup.ts';

/** Opens after the last level. */
export class pop_allPass extends Popup {
  protected choose(): void {
    app.page.goHome();
  }
}
