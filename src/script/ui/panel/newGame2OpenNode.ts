import { common } from '../../velto_kfw_Common.ts';
import { NewGamePopup } from './NewGamePopup.ts';

export class newGame2OpenNode extends NewGamePopup {
  protected enter(): void {
    common.gotoNewGame2();
  }
}
