import { gotoNewGame2 } from '../../common/games.ts';
import { NewGamePopup } from './NewGamePopup.ts';

export class newGame2OpenNode extends NewGamePopup {
  protected enter(): void {
    gotoNewGame2();
  }
}
