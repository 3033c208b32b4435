import { View } from '../../core/mvcs/View.ts';
import { PlayerCtrl } from './PlayerCtrl.ts';

/** The player's record, for a panel to show. */
export class PlayerView extends View {
  readonly data = PlayerCtrl.data;

  onBtnClose(): void {
    this.onClose();
  }
}
