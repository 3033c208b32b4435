import { View } from '../../core/mvcs/View.ts';
import { PlayerCtrl } from './PlayerCtrl.ts';

export class PlayerView extends View {
  readonly data = PlayerCtrl.data;

  onBtnClose(): void {
    this.onClose();
  }
}
