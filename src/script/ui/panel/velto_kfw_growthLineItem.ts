import { titlePictures } from '../../title-pictures.ts';
import { common } from '../../velto_kfw_Common.ts';
import { GrowthRow } from './GrowthRow.ts';

/** A title in the list. */
export class velto_kfw_growthLineItem extends GrowthRow {
  setItemInfo(index: number): void {
    const { growthLineTitle: names, growthLineLv: levels } = common.growthLineCommon;
    const name = titlePictures[index];
    this.show({
      index,
      current: common.getCurrentTitle(),
      names,
      levels,
      picture: (fill) => ({ draw: 'picture', name, fill }),
    });
  }
}
