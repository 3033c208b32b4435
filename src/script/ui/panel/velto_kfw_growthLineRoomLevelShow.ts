import { common } from '../../velto_kfw_Common.ts';
import { KeptGainPanel } from './GainPanel.ts';
import { schoolPicture } from './growth-pictures.ts';

/** A new school. */
export class velto_kfw_growthLineRoomLevelShow extends KeptGainPanel {
  initData(index: number, openByGame = false): void {
    this.openedBy(openByGame);
    this.picture.look = schoolPicture(index);
    this.titleLabel.string = common.growthLineCommon.growthLineRoomTitle[index];
    this.subLabel.string = `Lv.${index + 1}`;
  }
}
