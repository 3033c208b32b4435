import { random } from '../../../engine/clock.ts';
import { Data } from '../../core/mvcs/Data.ts';
import { VO } from '../../core/mvcs/VO.ts';
import { PlayerCtrl } from '../player/PlayerCtrl.ts';

export interface SkinInfo {
  id: number;
  name: string;
}

export class SkinData extends Data {
  readonly config: SkinInfo[] = ['粉红小裙', '羞花闭月', '玉树临风'].map((name, id) => ({ id, name }));
  /** Ids of skins that the player doesn't own yet. */
  skinIDPool: number[] = [];

  constructor() {
    super('SkinData', new VO());
  }

  override init(): void {
    const { vo } = PlayerCtrl.data;
    this.skinIDPool = this.config.map(({ id }) => id).filter((id) => !vo.items[id]);
    if (!this.config[vo.curUseSkinID] || !vo.items[vo.curUseSkinID]) vo.curUseSkinID = 0;
  }

  getCfgInfo(id: number): SkinInfo | null {
    return this.config[id] ?? null;
  }

  /** Returns the id of a random skin that the player doesn't own, or null. */
  getOneSkinID(): number | null {
    const { skinIDPool: pool } = this;
    return pool[Math.floor(random() * pool.length)] ?? null;
  }
  getOne(): SkinInfo | null {
    const id = this.getOneSkinID();
    return id === null ? null : this.getCfgInfo(id);
  }

  removeById(id: number): void {
    this.skinIDPool = this.skinIDPool.filter((one) => one !== id);
  }

  /** Gives the player a skin. If it is already owned, gives a key instead and returns false. */
  give(id: number): boolean {
    const { data } = PlayerCtrl;
    if (data.vo.items[id]) {
      data.giveKeyInstead();
      return false;
    }
    data.addItem(id, 1);
    this.removeById(id);
    return true;
  }
}
