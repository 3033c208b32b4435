import { bus } from '../../engine/events.ts';
import { subEvent, subEventKS } from '../../script/common/statistics.ts';
import { GameLogEvent } from '../common/EventDefine.ts';
import { PlayerCtrl } from '../game/player/PlayerCtrl.ts';

interface Report {
  /** Analytics code: where an ad was offered, or why the player gained or spent keys. */
  pos?: number;
  num?: number;
  adType?: number;
}

/** Forwards analytics events to the main game. */
export class GameLog {
  constructor() {
    bus.on(GameLogEvent.GameLogNew, (name: string) => subEvent(name), this);
    bus.on(GameLogEvent.GameMoneyFLowLog, this.onMoney, this);
    bus.on(GameLogEvent.GameAdGainLog, this.onAdGain, this);
    bus.on(GameLogEvent.GameAdPath, this.onAdPath, this);
    bus.on(GameLogEvent.GameBtnVideoShow, this.onBtnVideoShow, this);
  }

  private get Level(): number {
    const { currentLevel, level } = PlayerCtrl.data.vo;
    return currentLevel || level;
  }

  private onMoney({ pos, num }: Report = {}): void {
    const change = num || 1;
    subEventKS('MoneyFLow', {
      Level: this.Level,
      MoneyType: '钥匙',
      MoneyLeft: PlayerCtrl.data.vo.key,
      ChangeNum: Math.abs(change),
      AddOrReduce: change > 0 ? 1 : 0,
      Reason: pos || 1301,
    });
  }
  private onAdGain({ pos, adType }: Report = {}): void {
    subEventKS('AdGain', { Level: this.Level, Position: pos || 1301, AdType: adType || 2, GainID: 2 });
  }
  private onAdPath({ pos, adType }: Report = {}): void {
    subEventKS('AdPath', { Level: this.Level, Position: pos || 103, AdType: adType || 1 });
  }
  private onBtnVideoShow({ pos }: Report = {}): void {
    subEventKS('adBtnShow', { adType: 3, position: '奇想博士激励视频', scene: pos });
  }
}
