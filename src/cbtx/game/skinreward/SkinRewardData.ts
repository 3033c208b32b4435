import { Data } from '../../core/mvcs/Data.ts';
import { VO } from '../../core/mvcs/VO.ts';
import { SkinCtrl } from '../skin/SkinCtrl.ts';
import type { SkinInfo } from '../skin/SkinData.ts';

class SkinRewardVO extends VO {
  /** Skins that the player has been offered, by id. */
  offered: Record<number, number> = {};

  override saveField(): string[] {
    return ['offered'];
  }
}

export class SkinRewardData extends Data<SkinRewardVO> {
  constructor() {
    super('SkinRewardData', new SkinRewardVO());
  }

  /** Each skin is offered once: who has refused it finds it in the wardrobe. */
  offer(): SkinInfo | null {
    const { offered } = this.vo;
    const skin = SkinCtrl.data.getOne(({ id }) => !offered[id]);
    if (skin) {
      offered[skin.id] = 1;
      this.saveData();
    }
    return skin;
  }
}
