import { bus } from '../../../engine/events.ts';
import { Game } from '../../common/EventDefine.ts';
import { Data } from '../../core/mvcs/Data.ts';
import { floatText, report } from '../../utils/report.ts';
import { PlayerVO } from './PlayerVO.ts';

export class PlayerData extends Data<PlayerVO> {
  constructor() {
    super('PlayerData', new PlayerVO());
  }

  setUseSkinID(id: number): void {
    if (id === this.vo.curUseSkinID) return;
    this.vo.curUseSkinID = id;
    this.saveData();
    bus.emit(Game.SkinIDChange, id);
  }

  addItem(id: number, count: number): void {
    const { items } = this.vo;
    items[id] = (items[id] || 0) + count;
    this.saveData();
    bus.emit(Game.ItemNumChange, id);
  }

  /** Gives a key for a watched video ad whose reward is no longer needed. */
  giveKeyInstead(): void {
    this.vo.key++;
    this.saveData();
    bus.emit(Game.KeyNumChange, true);
    report.keys(1302, 1);
    floatText('获得钥匙x1');
  }
}
