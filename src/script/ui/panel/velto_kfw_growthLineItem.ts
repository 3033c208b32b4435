import { shownTitle } from '../../common/days.ts';
import { titlePictures } from '../../title-pictures.ts';
import { growthLineCommon } from '../../velto_kfw_growthLineCommon.ts';
import { GrowthRow } from './GrowthRow.ts';

/** Row in the list of player titles. */
export class velto_kfw_growthLineItem extends GrowthRow {
  setItemInfo(index: number): void {
    const { growthLineTitle: names, growthLineLv: levels } = growthLineCommon;
    const name = titlePictures[index];
    this.show({
      index,
      current: shownTitle(),
      names,
      levels,
      picture: (fill) => ({ draw: 'picture', name, fill }),
    });
  }
}
