import { VO } from '../../core/mvcs/VO.ts';

export class PlayerVO extends VO {
  _level = 1;
  _key = 0;
  /** How many of each skin the player owns, by skin id. */
  items: Record<number, number> = { 0: 1 };
  rewardBubbleNum = 0;
  curUseSkinID = 0;
  isNewUser = true;
  loginDay = 0;
  lastLoginTimestamp = 0;
  loginTimestamp = 0;
  /** Number of the current level. `level` is the level at which the game starts next time. */
  currentLevel = 0;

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
