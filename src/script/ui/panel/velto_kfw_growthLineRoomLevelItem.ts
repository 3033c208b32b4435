import { director } from '../../../engine/events.ts';
import { growthLineCommon } from '../../velto_kfw_growthLineCommon.ts';
import { buttonSound } from '../sound.ts';
import { toast } from '../toast.ts';
import { GrowthRow } from './GrowthRow.ts';
import { schoolPicture } from './growth-pictures.ts';

/** Row in the list of schools (rooms in the code). */
export class velto_kfw_growthLineRoomLevelItem extends GrowthRow {
  setItemInfo(index: number): void {
    const { growthLineRoomTitle: names, growthLineRoomLv: levels } = growthLineCommon;
    const size = this.picture.node.width;
    this.show({
      index,
      current: growthLineCommon.getCurGrowthLineRoomTitle().lv - 1,
      names,
      levels,
      picture: () => schoolPicture(index, size),
    });
  }

  onClick(): void {
    buttonSound();
    if (this.itemIndex < growthLineCommon.getCurGrowthLineRoomTitle().lv) {
      director.emit('velto_kfw_showRoomLevelNode', this.itemIndex);
    } else toast('未解锁等级');
  }
}
