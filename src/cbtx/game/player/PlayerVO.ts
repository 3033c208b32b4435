import { VO } from '../../core/mvcs/VO.ts';

export class PlayerVO extends VO {
  _level = 1;
  _key = 0;
  /** Skins owned, by id. */
  items: Record<number, number> = { 0: 1 };
  rewardBubbleNum = 0;
  curUseSkinID = 0;
  /** These last for this run only. */
  isNewUser = true;
  loginDay = 0;
  lastLoginTimestamp = 0;
  loginTimestamp = 0;
  /** The level on the screen. A win moves `level` on at once, this only with what follows. */
  playing = 0;

  /** The level to play next. */
  get level(): number {
    return this._level;
  }
  set level(level: number) {
    this._level = level;
  }
  get key(): number {
    return this._key;
  }
  set key(count: number) {
    this._key = count;
  }

  override saveField(): string[] {
    return ['_level', '_key', 'rewardBubbleNum', 'curUseSkinID', 'items'];
  }
}
