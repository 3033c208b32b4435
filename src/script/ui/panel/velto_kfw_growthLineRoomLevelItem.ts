import { director } from '../../../engine/events.ts';
import { common } from '../../velto_kfw_Common.ts';
import { GrowthRow } from './GrowthRow.ts';
import { schoolPicture } from './growth-pictures.ts';

/** A school in the list. */
export class velto_kfw_growthLineRoomLevelItem extends GrowthRow {
  setItemInfo(index: number): void {
    const { growthLineRoomTitle: names, growthLineRoomLv: levels } = common.growthLineCommon;
    const size = this.picture.node.width;
    this.show({
      index,
      current: common.growthLineCommon.getCurGrowthLineRoomTitle().lv - 1,
      names,
      levels,
      picture: () => schoolPicture(index, size),
    });
  }

  onClick(): void {
    common.sceneMgr?.playBtnSound();
    if (this.itemIndex < common.growthLineCommon.getCurGrowthLineRoomTitle().lv) {
      director.emit('velto_kfw_showRoomLevelNode', this.itemIndex);
    } else common.sceneMgr?.showTipsUI('未解锁等级');
  }
}
