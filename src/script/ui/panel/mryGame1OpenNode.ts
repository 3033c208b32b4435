import { gotoNewGame1 } from '../../common/games.ts';
import { NewGamePopup } from './NewGamePopup.ts';

export class mryGame1OpenNode extends NewGamePopup {
  protected enter(): void {
    gotoNewGame1();
  }
}
